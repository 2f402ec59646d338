import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { queryClient } from '@/api/queryClient';
import { useLanguage } from '@/texts/LanguageContext';
import type { LanguageCode } from '@/texts/LanguageCode';

const names: Record<LanguageCode, () => Promise<{ countriesMap: Record<string, string> }>> = {
  GER: () => import('@/texts/countries/GER'),
  ENG: () => import('@/texts/countries/ENG'),
  ITA: () => import('@/texts/countries/ITA'),
  FRA: () => import('@/texts/countries/FRA'),
  HNG: () => import('@/texts/countries/HNG'),
  SP: () => import('@/texts/countries/SP'),
  KOR: () => import('@/texts/countries/KOR'),
  JAP: () => import('@/texts/countries/JAP'),
  CIN: () => import('@/texts/countries/CIN'),
  POL: () => import('@/texts/countries/POL'),
  RUS: () => import('@/texts/countries/RUS'),
  NLD: () => import('@/texts/countries/NLD'),
  NOR: () => import('@/texts/countries/NOR'),
};

/**
 * The countries in the member's language: `countries` in alphabetical order, and `countriesMap` from the stored value to the name. Both
 * are empty until they have loaded.
 */
export function useCountries() {
  const { key } = useLanguage();
  const { data = {} } = useQuery({
    queryKey: ['countries', key],
    queryFn: async () => (await names[key]()).countriesMap,
    staleTime: Infinity,
    retry: true,
    placeholderData: keepPreviousData,
  }, queryClient);

  return {
    countries: Object.entries(data).map(([id, name]) => ({ id, name })),
    // Registration stores the German name until another country is chosen.
    countriesMap: (data.DE ? { ...data, Deutschland: data.DE } : data) as Record<string, string | undefined>,
  };
}

import { useQuery } from '@tanstack/react-query';
import { queryClient } from '@/api/queryClient';
import { branchType } from '@/editions/branchType';
import { specialityType } from '@/editions/specialityType';
import { germanIndustry } from '@/texts/industries/germanIndustry';
import { industryLabel } from '@/texts/industries/industryLabel';
import { useLanguage } from '@/texts/LanguageContext';
import { asksFor } from './careerFields';
import { PickerField } from '../PickerField';

interface Props {
  industry: string;
  domain: string;
  onChange: (change: { industry?: string; domain?: string }) => void;
}

/** The industry in the member's language, and the areas that belong to it. */
export function IndustryFields({ industry, domain, onChange }: Props) {
  const { profileProfession: texts, profileBerufScreen, dataSource } = useLanguage();
  const { data: german = '' } = useQuery({ queryKey: ['industry', industry], queryFn: () => germanIndustry(industry), enabled: industry !== '', staleTime: Infinity }, queryClient);
  const industries = branchType.map(({ label }) => ({ label: industryLabel(label, dataSource.industry) }));
  const areas = specialityType.get(german) ?? [{ label: profileBerufScreen.noArea }];
  return (
    <>
      {asksFor('industry') && <PickerField label={texts.industryLabel} value={industry} options={industries} onChange={(label) => onChange({ industry: label })} />}
      {asksFor('domain') && german !== '' && german !== 'Keine' && (
        <PickerField label={texts.areaLabel} value={domain} options={areas} onChange={(label) => onChange({ domain: label })} />
      )}
    </>
  );
}

import { useQuery } from '@tanstack/react-query';
import { queryClient } from '@/api/queryClient';
import { getZorvelNames } from '@/api/zorvel';

const byName = (a: string, b: string) => (a < b ? -1 : Number(a > b));

async function loadOffer(isGuest: boolean) {
  const { Data = [] } = await getZorvelNames(isGuest);
  const offer = Data.filter(({ zorvelname }) => zorvelname);
  return offer.sort((a, b) => byName(a.zorvelname.toUpperCase(), b.zorvelname.toUpperCase()));
}

/** The organisation units that somebody who registers may choose from. Guests have a list of their own. */
export const useOfferedZorvel = (isGuest: boolean, enabled: boolean) =>
  useQuery({ queryKey: ['zorvelList', isGuest], queryFn: () => loadOffer(isGuest), enabled }, queryClient);

import type { BerufEntry, UserProfile } from '@/api/UserProfile';
import { olderPosition } from '@/ui/people/olderPosition';

/** The current position with all further ones. */
export interface Career extends Required<Omit<BerufEntry, '_id' | 'branch' | 'area'>> {
  activity: string[];
  further: BerufEntry[];
}

/** A position is known by what it held when it was read: each save gives it another id. Two may hold the same. */
const idOf = ({ name, company, branch, industry = branch, description, start, end }: BerufEntry) => JSON.stringify([name, company, industry, description, start, end]);

export function readCareer(user: UserProfile | null): Career {
  const { beruf, additionalBeruf = [] } = user ?? {};
  const isList = Array.isArray(beruf) && beruf.length > 0;
  const current = (isList ? beruf[0] : user && olderPosition(user)) ?? {};
  const { name = '', company = '', description = '', website = '', employmentType = '', activity = [], careerLevel = '', start = '', end = '' } = current;
  const { branch = '', industry = branch, area = '', domain = area } = current;
  return {
    name, company, description, website, employmentType, careerLevel, industry, domain, start, end,
    activity: (typeof activity === 'string' ? [activity] : activity).filter(Boolean),
    further: (isList ? beruf.slice(1) : additionalBeruf).map((position) => ({ industry: position.branch, ...position, _id: idOf(position) })),
  };
}

export const writeCareer = ({ further, ...current }: Career): BerufEntry[] => [
  current,
  ...further.map(({ start, end, company, name, industry, description }) => ({ start, end, company, name, industry, description })),
];

/** The stored record without one further position. A record that keeps all of them in `beruf` waits for the next save. */
export function withoutPosition({ beruf, additionalBeruf = [] }: UserProfile, id?: string) {
  const others = (list: BerufEntry[]) => list.filter((_position, place) => place !== list.findIndex((position) => idOf(position) === id));
  return {
    beruf: Array.isArray(beruf) ? [...beruf.slice(0, 1), ...others(beruf.slice(1))] : beruf,
    additionalBeruf: others(additionalBeruf),
  };
}

import type { BerufEntry, UserProfile } from '@/api/UserProfile';
import { olderPosition } from '@/ui/people/olderPosition';

export type FurtherPosition = BerufEntry & { _id: string };

/** The current position with all further ones. */
export interface Career extends Required<Omit<BerufEntry, '_id'>> {
  activity: string[];
  further: FurtherPosition[];
}

const contentOf = ({ name, company, industry, description, start, end }: BerufEntry) => String([name, company, industry, description, start, end]);

/** A position is known by its content: each save gives it another id. */
const withIds = (positions: BerufEntry[]): FurtherPosition[] =>
  positions.map((position, place) => {
    const content = contentOf(position);
    const twins = positions.slice(0, place).filter((other) => contentOf(other) === content);
    return { ...position, _id: `${content} ${twins.length}` };
  });

export function readCareer(user: UserProfile | null): Career {
  const { beruf, additionalBeruf = [] } = user ?? {};
  const isList = Array.isArray(beruf) && beruf.length > 0;
  const current = (isList ? beruf[0] : user && olderPosition(user)) ?? {};
  const { name = '', company = '', description = '', website = '', employmentType = '', activity = [], careerLevel = '', industry = '', domain = '', start = '', end = '' } = current;
  return {
    name, company, description, website, employmentType, careerLevel, industry, domain, start, end,
    activity: (typeof activity === 'string' ? [activity] : activity).filter(Boolean),
    further: withIds(isList ? beruf.slice(1) : additionalBeruf),
  };
}

export const writeCareer = ({ further, ...current }: Career): BerufEntry[] => [
  current,
  ...further.map(({ start, end, company, name, industry, description }) => ({ start, end, company, name, industry, description })),
];

/** The stored record without one further position. A record that keeps all of them in `beruf` waits for the next save. */
export function withoutPosition({ beruf, additionalBeruf = [] }: UserProfile, id: string) {
  const others = (list: BerufEntry[]) => list.filter((_position, place) => withIds(list)[place]?._id !== id);
  return {
    beruf: Array.isArray(beruf) ? [...beruf.slice(0, 1), ...others(beruf.slice(1))] : beruf,
    additionalBeruf: others(additionalBeruf),
  };
}

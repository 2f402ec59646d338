import type { LikeRecord } from '@/api/LikeRecord';

export interface Voter extends LikeRecord {
  option: string;
  /** Where the voters after this one's page begin. */
  next: { place: number; page: number };
}

/** A page of an option's voters. */
export type GetVoters = (optionId: string, page: number) => Promise<LikeRecord[]>;

/** The back end may give fewer than it was asked for: only a page as short as this is surely the last one. */
const surelyLast = 10;

/** Gives the voters of all options, one option after the other, a page at a time: those after the last one that is there. */
export const votersInTurn = (options: readonly string[], getVoters: GetVoters) => async (last?: Voter): Promise<Voter[]> => {
  let { place, page } = last?.next ?? { place: 0, page: 1 };
  for (let option = options[place]; option; option = options[place]) {
    const voters = await getVoters(option, page);
    const isLast = voters.length < surelyLast;
    page = isLast ? 1 : page + 1;
    if (isLast) place += 1;
    const next = { place, page };
    const known = voters.filter(({ _id }) => _id); // the others have left
    if (known.length > 0) return known.map((voter) => ({ ...voter, option, next }));
  }
  return [];
};

import type { LikeRecord } from '@/api/LikeRecord';

export interface Voter extends LikeRecord {
  option: string;
  /** Where the next page begins, for the voters after this one. */
  next: { place: number; page: number };
}

export type GetVoters = (optionId: string, page: number) => Promise<LikeRecord[]>;

/** The server may give fewer voters than it was asked for. Only a shorter page is surely the last one. */
const surelyLast = 10;

/** Gives the voters of all options in one list, page by page. */
export const votersInTurn = (options: readonly string[], getVoters: GetVoters) => async (last?: Voter): Promise<Voter[]> => {
  let { place, page } = last?.next ?? { place: 0, page: 1 };
  for (let option = options[place]; option; option = options[place]) {
    const voters = await getVoters(option, page);
    const isLast = voters.length < surelyLast;
    page = isLast ? 1 : page + 1;
    if (isLast) place += 1;
    const next = { place, page };
    const known = voters.filter(({ _id }) => _id); // members who have left have no id
    if (known.length > 0) return known.map((voter) => ({ ...voter, option, next }));
  }
  return [];
};

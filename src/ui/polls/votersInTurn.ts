import type { LikeRecord } from '@/api/LikeRecord';

export interface Voter extends LikeRecord {
  option: string;
}

/** A page of an option's voters. */
export type GetVoters = (optionId: string, page: number) => Promise<LikeRecord[]>;

/** The back end may give fewer than it was asked for: only a page as short as this is surely the last one. */
const surelyLast = 10;

/** Gives the voters of all options, one option after the other, a page at a time. A page that failed is asked for again. */
export function votersInTurn(options: readonly string[], getVoters: GetVoters) {
  let place = 0;
  let page = 1;
  return async (): Promise<Voter[]> => {
    for (let option = options[place]; option; option = options[place]) {
      const voters = await getVoters(option, page);
      const isLast = voters.length < surelyLast;
      page = isLast ? 1 : page + 1;
      if (isLast) place += 1;
      if (voters.length > 0) return voters.map((voter) => ({ ...voter, option }));
    }
    return [];
  };
}

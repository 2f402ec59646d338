import type { PollOption, Vote } from '@/api/PostRecord';

interface Option {
  _id?: string;
  voters?: Vote[];
}

const idOf = ({ user }: Vote) => (typeof user === 'string' ? user : user?._id);

/** Each member counts once an option, whoever has left with each vote. */
export const countVoters = ({ voters = [] }: Option) => new Set(voters.map((vote) => idOf(vote) ?? vote)).size;

/** The options that a member has chosen. */
export const chosenBy = (memberId: string | undefined, options: readonly Option[]) =>
  options.flatMap(({ _id, voters = [] }) => (_id && memberId && voters.some((vote) => idOf(vote) === memberId) ? _id : []));

export const sumOf = (counts: readonly number[]) => counts.reduce((sum, count) => sum + count, 0);

/** What each count is of all of them, in percent. */
export const percentages = (counts: readonly number[]) => counts.map((count) => (100 / (sumOf(counts) || 1)) * count);

export interface OptionLook {
  tone: 'chosen' | 'right' | 'wrong' | 'plain';
  icon?: 'check' | 'close';
}

/** Once a quiz is answered, every option tells whether it was the right one. */
export function optionLook({ correctAnswer = false }: PollOption, isChosen: boolean, isSolved: boolean): OptionLook {
  if (!isSolved) return isChosen ? { tone: 'chosen', icon: 'check' } : { tone: 'plain' };
  if (!isChosen) return { tone: 'plain', icon: correctAnswer ? 'check' : undefined };
  return correctAnswer ? { tone: 'right', icon: 'check' } : { tone: 'wrong', icon: 'close' };
}

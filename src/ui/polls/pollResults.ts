import type { PollOption, Vote } from '@/api/PostRecord';
import { idOf } from '@/state/session/me';

interface Option {
  _id?: string;
  voters?: Vote[];
}

/** Counts each member once an option, and each vote of members who have left. */
export const countVoters = ({ voters = [] }: Option) => new Set(voters.map((vote) => idOf(vote.user) ?? vote)).size;

export const chosenBy = (memberId: string | undefined, options: readonly Option[]) =>
  options.flatMap(({ _id, voters = [] }) => (_id && memberId && voters.some(({ user }) => idOf(user) === memberId) ? _id : []));

export const sumOf = (counts: readonly number[]) => counts.reduce((sum, count) => sum + count, 0);

export const percentages = (counts: readonly number[]) => counts.map((count) => (100 / (sumOf(counts) || 1)) * count);

export interface OptionLook {
  tone: 'chosen' | 'right' | 'wrong' | 'plain';
  icon?: 'check' | 'close';
}

/** Once a quiz is solved, each option shows whether it is right. */
export function optionLook({ correctAnswer = false }: PollOption, isChosen: boolean, isSolved: boolean): OptionLook {
  if (!isSolved) return isChosen ? { tone: 'chosen', icon: 'check' } : { tone: 'plain' };
  if (!isChosen) return { tone: 'plain', icon: correctAnswer ? 'check' : undefined };
  return correctAnswer ? { tone: 'right', icon: 'check' } : { tone: 'wrong', icon: 'close' };
}

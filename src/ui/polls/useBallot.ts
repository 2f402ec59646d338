import { useAppDispatch, useAppSelector } from '@/state/store';
import { vote, type Ballot } from '@/state/votes';

/** The member's choice shows at once. What the others see changes with the server's answer. */
export function useBallot<Answer>(ballot: Ballot<Answer>) {
  const dispatch = useAppDispatch();
  const wished = useAppSelector(({ votes }) => votes[ballot.id]);
  const chosen = wished ?? ballot.own;
  return {
    isChosen: (optionId = '') => chosen.includes(optionId),
    /** Chosen or given up, but the server hasn't said yes. */
    isOpen: (optionId = '') => chosen.includes(optionId) !== ballot.own.includes(optionId),
    isBusy: wished !== undefined,
    vote: (optionId = '') => dispatch(vote(ballot, optionId)),
  };
}

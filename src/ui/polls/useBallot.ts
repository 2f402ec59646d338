import { useAppDispatch, useAppSelector } from '@/state/store';
import { vote, type Ballot } from '@/state/votes';

/** Shows the member's own choice at once. The results follow with the server's answer. */
export function useBallot<Answer>(ballot: Ballot<Answer>) {
  const dispatch = useAppDispatch();
  const wished = useAppSelector(({ votes }) => votes[ballot.id]);
  const chosen = wished ?? ballot.own;
  return {
    isChosen: (optionId = '') => chosen.includes(optionId),
    /** The server hasn't accepted this choice yet. */
    isOpen: (optionId = '') => chosen.includes(optionId) !== ballot.own.includes(optionId),
    isBusy: wished !== undefined,
    vote: (optionId = '') => dispatch(vote(ballot, optionId)),
  };
}

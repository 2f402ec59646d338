import { useState } from 'react';
import { showResponse } from '@/state/response';
import { store } from '@/state/store';

/**
 * For a list that is asked for again when it's pulled down. Why that failed may stand far below, so it is told: thunks and queries
 * both answer with an `error` then.
 */
export function usePull(ask: () => Promise<object | undefined>) {
  const [isPulled, setIsPulled] = useState(false);
  const refresh = async () => {
    setIsPulled(true);
    const answer = await ask();
    setIsPulled(false);
    if (answer && 'error' in answer && answer.error) store.dispatch(showResponse(answer.error));
  };
  return { refreshing: isPulled || undefined, refresh };
}

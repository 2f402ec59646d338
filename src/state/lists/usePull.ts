import { useState } from 'react';
import { showResponse } from '@/state/response';
import { store } from '@/state/store';

/**
 * Pull to refresh. A failure opens the message dialog, since the list's own message may stand far below. Thunks and queries both return
 * an `error`.
 */
export function usePull(ask: () => Promise<{ type?: string; error?: unknown } | undefined>) {
  const [isPulled, setIsPulled] = useState(false);
  const refresh = async () => {
    setIsPulled(true);
    const answer = await ask();
    setIsPulled(false);
    if (answer?.error) store.dispatch(showResponse(answer.error));
  };
  return { refreshing: isPulled || undefined, refresh };
}

import { useState } from 'react';
import { showResponse } from '@/state/response';
import { store } from '@/state/store';

/** For a list that is asked for again when it's pulled down. Why that failed may stand far below, so it is told. */
export function usePull(ask: () => Promise<{ error: unknown }>) {
  const [isPulled, setIsPulled] = useState(false);
  const refresh = async () => {
    setIsPulled(true);
    const { error } = await ask();
    setIsPulled(false);
    if (error) store.dispatch(showResponse(error));
  };
  return { refreshing: isPulled || undefined, refresh };
}

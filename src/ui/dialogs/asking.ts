import { useSyncExternalStore } from 'react';
import { newSignal } from '@/platform/newSignal';

let questions = 0;
const signal = newSignal();

function count(more: 1 | -1) {
  questions += more;
  signal.tell();
}

/** Call it when a question opens, and the returned function when the question is answered. */
export function startAsking() {
  count(1);
  return () => count(-1);
}

/** While a question is open, a running action waits for the member, not for the association. */
export const useIsAsking = () => useSyncExternalStore(signal.subscribe, () => questions > 0);

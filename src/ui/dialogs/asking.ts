import { useSyncExternalStore } from 'react';
import { newSignal } from '@/platform/newSignal';

let questions = 0;
const signal = newSignal();

function count(more: 1 | -1) {
  questions += more;
  signal.tell();
}

/** The member is asked something, until the returned function is called. */
export function startAsking() {
  count(1);
  return () => count(-1);
}

/** What has asked waits for the member, not for the association. */
export const useIsAsking = () => useSyncExternalStore(signal.subscribe, () => questions > 0);

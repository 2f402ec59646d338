import { useSyncExternalStore } from 'react';

let questions = 0;
const listeners = new Set<() => void>();

function count(more: 1 | -1) {
  questions += more;
  listeners.forEach((listener) => listener());
}

/** The member is asked something, until the returned function is called. */
export function startAsking() {
  count(1);
  return () => count(-1);
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** What has asked waits for the member, not for the association. */
export const useIsAsking = () => useSyncExternalStore(subscribe, () => questions > 0);

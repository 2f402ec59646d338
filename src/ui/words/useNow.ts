import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

/** In milliseconds: short enough that no minute begins visibly late. */
const pause = 10_000;

function whileTimePasses(look: () => void) {
  const timer = setInterval(look, pause);
  const returns = AppState.addEventListener('change', look);
  return () => {
    clearInterval(timer);
    returns.remove();
  };
}

/**
 * What is drawn from the clock: `useNow((now) => timeAgo(date, now))`. It is read again as time passes and when the member comes
 * back to the app, and drawn anew only if it has changed.
 */
export const useNow = <Value extends string | number | boolean>(read: (now: number) => Value) =>
  useSyncExternalStore(whileTimePasses, () => read(Date.now()));

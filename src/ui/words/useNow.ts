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

/** Draws by the clock: `useNow((now) => timeAgo(date, now))`. `read` is called as time passes, and when the member comes back to the app. */
export const useNow = <Value extends string | number | boolean>(read: (now: number) => Value) =>
  useSyncExternalStore(whileTimePasses, () => read(Date.now()));

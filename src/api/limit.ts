export const timeoutText = 'Connection timed out. Please try again later';

/** Like all failures without an answer it is an `Error`, but one with a text for the member. */
export class TimedOut extends Error {
  override message = timeoutText;
}

/** Ends a request when its time is over, or when its caller ends it. */
export function limit(timeout: number, caller?: AbortSignal) {
  const ending = new AbortController();
  const state = { signal: ending.signal, isTimedOut: false, release: () => {} };
  const end = () => ending.abort();
  const timer = timeout && setTimeout(() => {
    state.isTimedOut = true;
    end();
  }, timeout);
  if (caller?.aborted) end();
  caller?.addEventListener('abort', end);
  state.release = () => {
    clearTimeout(timer);
    caller?.removeEventListener('abort', end);
  };
  return state;
}

import { useRef, useState } from 'react';

/** A quick answer needs no sign that something is going on. */
const noticeable = 300;

const isPromise = (result: unknown): result is PromiseLike<unknown> =>
  typeof result === 'object' && result !== null && 'then' in result && typeof result.then === 'function';

/** One tap, one request: as long as what a press has begun still runs, the next press does nothing. */
export function useBusyPress<Given extends unknown[]>(onPress: ((...given: Given) => unknown) | undefined) {
  const running = useRef(false);
  const [busy, setBusy] = useState(false);

  const press = (...given: Given) => {
    if (running.current) return;
    const result = onPress?.(...given);
    if (!isPromise(result)) return;
    running.current = true;
    const timer = setTimeout(() => setBusy(true), noticeable);
    void Promise.resolve(result).finally(() => {
      clearTimeout(timer);
      running.current = false;
      setBusy(false);
    });
  };
  return { press, busy };
}

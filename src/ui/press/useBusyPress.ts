import { isRejected } from '@reduxjs/toolkit';
import { useContext, useRef, useState } from 'react';
import { ReactReduxContext } from 'react-redux';
import { captureException, isFault } from '@/platform/device/crash';
import { showResponse } from '@/state/response';

/** In milliseconds. A quicker answer needs no spinner. */
const noticeable = 300;

const isPromise = (result: unknown): result is PromiseLike<unknown> =>
  typeof result === 'object' && result !== null && 'then' in result && typeof result.then === 'function';

/** An action may fail at once or later: both are handled in the same way. */
function attempt(action: () => unknown) {
  try {
    return action();
  } catch (error) {
    return Promise.reject(error);
  }
}

/** A thunk dispatched without `unwrap` returns its failure instead of throwing it. */
function throwRejected(answer: unknown) {
  if (isRejected(answer) && !answer.meta.condition) throw answer.payload ?? answer.error;
}

/**
 * One tap, one request: while the action of a press runs, further presses do nothing. A failure is shown to the member, so most
 * actions catch nothing. All buttons use it.
 */
export function useBusyPress<Given extends unknown[]>(onPress: ((...given: Given) => unknown) | undefined) {
  const store = useContext(ReactReduxContext)?.store;
  const running = useRef(false);
  const [busy, setBusy] = useState(false);

  const tell = (error: unknown) => {
    if (isFault(error)) {
      captureException(error);
      console.error(error);
    }
    store?.dispatch(showResponse(error));
  };

  const press = (...given: Given) => {
    if (running.current) return;
    const result = attempt(() => onPress?.(...given));
    if (!isPromise(result)) return;
    running.current = true;
    const timer = setTimeout(() => setBusy(true), noticeable);
    void Promise.resolve(result).then(throwRejected).catch(tell).finally(() => {
      clearTimeout(timer);
      running.current = false;
      setBusy(false);
    });
  };
  return { press, busy };
}

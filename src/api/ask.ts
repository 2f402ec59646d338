import { sendForm } from '@/platform/files/fileForm';
import { withoutNulls } from '@/platform/network/withoutNulls';
import { storage } from '@/platform/storage/storage';
import { currentDictionary } from '@/texts/textCatalogue';
import { listFields } from './listFields';
import { leftBehind, noAnswer } from './noAnswer';
import { requestEvents } from './requestEvents';
import type { ResponseEnvelope } from './ResponseEnvelope';

/** In milliseconds. A lost answer must not block a button, and what waits behind it, for good. */
export const longTimeout = 60_000;

export interface Patience {
  /** In milliseconds. 0 means no limit. */
  timeout?: number;
  /** Lets the caller end the request. */
  signal?: AbortSignal;
  /** For requests that no member has asked for: a time-out shows no message. */
  quiet?: boolean;
}

export const sessionOverText = 'Error 401. Bitte loggen Sie sich erneut ein.';
const timeoutText = 'Connection timed out. Please try again later';

/** Ends a request after its time, or when the caller does. */
function limit(timeout: number, caller?: AbortSignal) {
  const ending = new AbortController();
  const state = { signal: ending.signal, isTimedOut: false, wasAsleep: false, release: () => {} };
  const end = () => ending.abort();
  const due = Date.now() + timeout;
  const timer = timeout && setTimeout(() => {
    state.isTimedOut = true;
    state.wasAsleep = Date.now() - due > 2000;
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

export const readBody = (text: string): unknown => {
  try {
    return withoutNulls(JSON.parse(text), listFields);
  } catch {
    return text;
  }
};

export const noConnection = () => noAnswer(`${currentDictionary().init.overlayLabel}.`);

/**
 * Returns the whole answer as a text, or rejects with the reason in the member's language. A request of a member who has signed out since
 * is neither answered nor reported.
 */
export async function ask(address: string, request: RequestInit, { timeout = 20000, signal, quiet }: Patience = {}) {
  const asker = storage.getString('userID');
  const isLeft = () => asker !== undefined && asker !== storage.getString('userID');
  const limited = limit(timeout, signal);
  try {
    const carry = request.body instanceof FormData ? sendForm : fetch;
    const answer = await carry(address, { ...request, signal: limited.signal });
    const text = await answer.text();
    if (isLeft()) throw leftBehind();
    return { status: answer.status, text: async () => text };
  } catch {
    if (isLeft()) throw leftBehind();
    if (!limited.isTimedOut) throw noConnection();
    // A phone stands still while another app is open: whoever comes back hasn't waited so long.
    if (!quiet && !limited.wasAsleep) requestEvents.timedOut(timeoutText);
    throw noAnswer(timeoutText);
  } finally {
    limited.release();
  }
}

/** Reports it to the app, and returns the reason. The gateway's own words, often HTML, aren't meant for members. */
export function serverIsDown({ Status }: ResponseEnvelope) {
  requestEvents.serverDown();
  return Status || currentDictionary().serverIsDownScreen.serverMaintenance;
}

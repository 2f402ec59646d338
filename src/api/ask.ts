import { sendForm } from '@/platform/files/fileForm';
import { withoutNulls } from '@/platform/network/withoutNulls';
import { storage } from '@/platform/storage/storage';
import { currentDictionary } from '@/texts/textCatalogue';
import { listFields } from './listFields';
import { leftBehind, noAnswer } from './noAnswer';
import { requestEvents } from './requestEvents';
import type { ResponseEnvelope } from './ResponseEnvelope';

/** In milliseconds. An answer that was lost on its way must not hold up a button, and whatever waits behind it, for good. */
export const longTimeout = 60_000;

export interface Patience {
  /** In milliseconds; 0 waits as long as it takes. */
  timeout?: number;
  /** With it the caller ends the request. */
  signal?: AbortSignal;
  /** For requests that no member asked for: their time-out shows no message. */
  quiet?: boolean;
}

export const sessionOverText = 'Error 401. Bitte loggen Sie sich erneut ein.';
const timeoutText = 'Connection timed out. Please try again later';

/** Ends a request when its time is over, or when its caller ends it. */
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
 * The answer with all of its text. Without one it rejects with the reason, in the member's language. What a member has asked
 * who has signed out since is nobody else's business: that is neither answered nor told.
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
    // Behind another app a phone stands still: nobody who comes back to it has waited so long.
    if (!quiet && !limited.wasAsleep) requestEvents.timedOut(timeoutText);
    throw noAnswer(timeoutText);
  } finally {
    limited.release();
  }
}

/** Tells the app, and answers with the reason. The gateway's own words, often in HTML, are none for members. */
export function serverIsDown({ Status }: ResponseEnvelope) {
  requestEvents.serverDown();
  return Status || currentDictionary().serverIsDownScreen.serverMaintenance;
}

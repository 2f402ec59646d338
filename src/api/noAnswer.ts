import { isRecord, type RequestError } from './ResponseEnvelope';

// Thunks hand on no more of a failure than its text and its code.

/** What a request rejects with that nobody has answered, or only a broken server. */
export const noAnswer = (message?: string): RequestError => ({ message, code: 'no answer' });

/** For whoever has signed out since. Nobody reads it. */
export const leftBehind = (): RequestError => ({ code: 'left behind' });
export const isLeftBehind = (failure: unknown) => isRecord(failure) && failure.code === 'left behind';

/** Whether a request failed on its way: the back end has refused nothing. */
export const isUnanswered = (failure: unknown) => isRecord(failure) && (failure.code === 'no answer' || isLeftBehind(failure));

import { isRecord, type RequestError } from './ResponseEnvelope';

// Thunks pass on only the text and the code of a failure.

/** For a request that nobody has answered, or only a broken server. */
export const noAnswer = (message?: string): RequestError => ({ message, code: 'no answer' });

/** Of a member who has signed out since, or has closed the dialog that would have gone on. Nobody is told. */
export const leftBehind = (): RequestError => ({ code: 'left behind' });
export const isLeftBehind = (failure: unknown) => isRecord(failure) && failure.code === 'left behind';

/** Whether a request failed on its way, without a refusal by the back end. */
export const isUnanswered = (failure: unknown) => isRecord(failure) && (failure.code === 'no answer' || isLeftBehind(failure));

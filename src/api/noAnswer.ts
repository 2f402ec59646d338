import { isRecord, type RequestError } from './ResponseEnvelope';

const unanswered = new WeakSet<object>();

/** What a request rejects with that nobody has answered, or only a broken server. */
export function noAnswer(message?: string) {
  const failure: RequestError = { message };
  unanswered.add(failure);
  return failure;
}

const left = 'left behind';

/** For whoever has signed out since. Nobody reads it; a thunk hands on no more of a failure than its text and its code. */
export const leftBehind = () => Object.assign(noAnswer(), { code: left });
export const isLeftBehind = (failure: unknown) => isRecord(failure) && failure.code === left;

/** Whether a request failed on its way: the back end has refused nothing. */
export const isUnanswered = (failure: unknown) => typeof failure === 'object' && failure !== null && unanswered.has(failure);

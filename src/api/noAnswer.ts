import type { RequestError } from './ResponseEnvelope';

const unanswered = new WeakSet<object>();

/** What a request rejects with that nobody has answered, or only a broken server. */
export function noAnswer(message?: string) {
  const failure: RequestError = { message };
  unanswered.add(failure);
  return failure;
}

/** Whether a request failed on its way: the back end has refused nothing. */
export const isUnanswered = (failure: unknown) => typeof failure === 'object' && failure !== null && unanswered.has(failure);

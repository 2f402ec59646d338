import { isRecord } from './ResponseEnvelope';

/** Marks the refusal of a record that doesn't exist any more, by the back end's own word. */
export const goneBy = (status: number, body: unknown) => (isRecord(body) && (status === 404 || status === 410) ? { isGone: true } : {});

export const isGone = (failure: unknown) => isRecord(failure) && failure.isGone === true;

/** For removals: a record that somebody else has removed is gone as wished. */
export const unlessGone = (failure: unknown) => {
  if (!isGone(failure)) throw failure;
};

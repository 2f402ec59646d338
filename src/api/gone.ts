import { isRecord } from './ResponseEnvelope';

/** What a refusal adds about the record that was asked for, if the back end itself says that there is none. */
export const goneBy = (status: number, body: unknown) => (isRecord(body) && (status === 404 || status === 410) ? { isGone: true } : {});

/** Whether a request was refused because there is nothing left that it could be about. */
export const isGone = (failure: unknown) => isRecord(failure) && failure.isGone === true;

/** For removals: what somebody else has removed meanwhile is gone, as wished. */
export const unlessGone = (failure: unknown) => {
  if (!isGone(failure)) throw failure;
};

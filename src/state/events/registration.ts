import type { EventGuest, EventRecord } from '@/api/EventRecord';
import type { AppThunk } from '@/state/store';
import { eventChanged, isSeries, withoutOrganizers } from './eventCopies';
import { addEventGuestRequest, addEventMemberRequest, removeEventMemberRequest } from './eventsActions';

type Answer = Partial<EventRecord> | undefined;

// Each of these ends with the association's answer: what has changed, or nothing after a refusal, which has been told by then.

/** For the member signed in; in a series, to this date. */
export const register = (event: EventRecord, userId: string): AppThunk<Promise<Answer>> => (dispatch) => {
  const { _id, startDate, endDate } = event;
  const recConfig = isSeries(event) ? { recurring: true as const, startDate, endDate } : undefined;
  return new Promise((resolve) => void dispatch(addEventMemberRequest(_id, userId, recConfig, resolve)));
};

export const cancel = ({ _id }: EventRecord, userId: string): AppThunk<Promise<Answer>> => (dispatch) =>
  new Promise((resolve) => void dispatch(removeEventMemberRequest(_id, userId, resolve)));

export const enterGuest = ({ _id }: EventRecord, guest: EventGuest): AppThunk<Promise<Answer>> => (dispatch) =>
  new Promise((resolve) => void dispatch(addEventGuestRequest(_id, guest.guestEmail, guest, resolve)));

/**
 * What the association answers to a change in a part of the event. Of a series it may answer with another date, and the parts
 * are the same on all of them.
 */
export const takePartAnswer = (event: EventRecord, answer: EventRecord): AppThunk => (dispatch) => {
  const { parts } = answer;
  dispatch(eventChanged({ eventId: event._id, changes: isSeries(event) ? { parts } : withoutOrganizers(answer) }));
};

import { getEventById } from '@/api/events';
import type { EventRecord } from '@/api/EventRecord';
import { isGone } from '@/api/gone';
import { removePostEvent } from '@/state/news/news';
import { ownId } from '@/state/session/me';
import type { AppThunk } from '@/state/store';
import { answered } from '@/state/actions/watch';
import { eventChanged, eventKey, isSeries, withoutNames } from './eventCopies';
import { addEventMemberRequest, getEventByIdFailure, removeEventMemberRequest, removeEventSuccess } from './eventsActions';

/**
 * After a refusal: if the event was cancelled meanwhile, calendar and feed show it no more, and its page says so. Of a series,
 * other dates may be left.
 */
export const noteGone = (event: Pick<EventRecord, '_id' | 'startDate' | 'isRecurring' | 'recurringConfig'>, refusal: unknown): AppThunk => (dispatch) => {
  if (!isGone(refusal)) return;
  const { _id: eventId, startDate: date } = event;
  for (const asked of [eventKey(event), eventId]) dispatch(getEventByIdFailure(refusal, asked)); // a link names no date
  if (isSeries(event) && date) return void dispatch(removeEventSuccess({ eventId, recurringModifyType: 'single', date }));
  dispatch(removeEventSuccess({ eventId }));
  dispatch(removePostEvent({ postId: eventId }));
};

/** Once the event or somebody's place in it has changed: whoever waited longest may have moved up. A failure only leaves that for later. */
export const reloadPlaces = (event: EventRecord): AppThunk<Promise<void>> => async (dispatch) => {
  const { _id, startDate, endDate } = event;
  try {
    const { Data } = await getEventById(_id, isSeries(event), startDate, endDate);
    if (Data) dispatch(eventChanged({ eventId: _id, startDate, changes: withoutNames(Data) }));
  } catch (error) {
    dispatch(noteGone(event, error));
  }
};

/** What is refused may be about an event that was cancelled or changed meanwhile. */
const orReload = <Answer>(event: EventRecord, request: AppThunk<Promise<Answer>>): AppThunk<Promise<Answer>> => async (dispatch) => {
  try {
    return await dispatch(request);
  } catch (error) {
    void dispatch(reloadPlaces(event));
    throw error;
  }
};

/**
 * Registers the member signed in; in a series, for this date. Answers with what has changed, since whoever comes too late is on
 * the wait list.
 */
export const register = (event: EventRecord) => {
  const { _id, startDate, endDate } = event;
  const recConfig = isSeries(event) ? { recurring: true as const, startDate, endDate } : undefined;
  return orReload(event, answered<Partial<EventRecord>>(addEventMemberRequest(_id, ownId(), recConfig)));
};

/**
 * Takes the member signed in off the event, or off all dates of a series. The answer is about an unknown one of these: who has
 * waited for a place on this date may have it by now.
 */
export const leave = (event: EventRecord): AppThunk<Promise<void>> => async (dispatch) => {
  await dispatch(orReload(event, answered(removeEventMemberRequest(event._id, ownId()))));
  if (isSeries(event) && Number(event.participantsLimit) > 0) await dispatch(reloadPlaces(event));
};

import type { Action } from '@reduxjs/toolkit';
import type { Query } from '@tanstack/react-query';
import { call, put, race, select, take, takeEvery, type ForkEffect } from 'redux-saga/effects';
import { endpoints } from '@/api/endpoints';
import type { EventRecord } from '@/api/EventRecord';
import type { ResponseEnvelope } from '@/api/ResponseEnvelope';
import { captureException } from '@/platform/device/crash';
import { watch } from '@/state/actions/watch';
import { removePostEvent } from '@/state/news/news';
import { showResponse } from '@/state/response';
import { ownId } from '@/state/session/me';
import type { RootState } from '@/state/store';
import { changesCopies, changesLists, eventChanged, eventKey, listAfter, memberLeft, takesPart, withoutNames } from './eventCopies';
import * as events from './eventsActions';
import { noteGone } from './places';

export function* addEventMemberWorkerSaga({ eventId, recConfig }: ReturnType<typeof events.addEventMemberRequest>) {
  const { Data = {} }: ResponseEnvelope<Partial<EventRecord>> = yield call(endpoints.addEventMember, eventId, ownId(), recConfig);
  const changes = withoutNames(Data);
  yield put(eventChanged({ eventId, changes, startDate: recConfig?.startDate }));
  yield put(events.addEventMemberSuccess());
  return changes;
}

export function* removeEventMemberWorkerSaga({ eventId }: ReturnType<typeof events.removeEventMemberRequest>) {
  const userId = ownId();
  const { Data = {} }: ResponseEnvelope<Partial<EventRecord>> = yield call(endpoints.removeEventMember, eventId, userId);
  const changes = withoutNames(Data);
  yield put(memberLeft({ eventId, changes, userId }));
  yield put(events.removeEventMemberSuccess());
}

export function* addEventGuestWorkerSaga({ eventId, email, guest }: ReturnType<typeof events.addEventGuestRequest>) {
  const acceptedGuests: EventRecord['acceptedGuests'] = yield call(endpoints.addEventGuest, eventId, email, guest);
  // Without a list, the client returns the whole answer.
  if (Array.isArray(acceptedGuests)) yield put(eventChanged({ eventId, changes: { acceptedGuests } }));
}

/** An answer that a change has overtaken is asked for again. A failure is shown only while the event is still open. */
export function* getEventByIdWorkerSaga({ eventId, child, startDate, endDate }: ReturnType<typeof events.getEventByIdRequest>) {
  const asked = eventKey({ _id: eventId, isRecurring: child, startDate });
  try {
    let answer: ResponseEnvelope<EventRecord> | undefined;
    while (!answer) [answer] = yield race([call(endpoints.getEventById, eventId, child, startDate, endDate), take(changesCopies)]);
    yield put(events.getEventByIdSuccess(answer.Data, asked));
  } catch (error) {
    yield put(noteGone({ _id: eventId, isRecurring: child, startDate }, error));
    const { events: { currentEvent, currentEventOpening } }: RootState = yield select();
    captureException(error);
    yield put(events.getEventByIdFailure(error, asked));
    if (currentEvent && currentEventOpening.id === asked) yield put(showResponse(error)); // else the page itself says why it has no record
  }
}

export function* getAutocompleteEventsWorkerSaga() {
  const { Data = [] }: ResponseEnvelope<{ text?: string }[]> = yield call(endpoints.getAutocompletes);
  yield put(events.getAutocompleteEventsSuccess(Data));
}

export function* updateEventWorkerSaga({ event: { eventObj } }: ReturnType<typeof events.updateEventRequest>) {
  const { Data }: ResponseEnvelope<EventRecord> = yield call(endpoints.updateEvent, eventObj);
  yield put(events.updateEventSuccess());
  return Data;
}

export function* removeEventWorkerSaga({ eventId, notify, payload }: ReturnType<typeof events.removeEventRequest>) {
  yield call(endpoints.removeEvent, eventId, notify, payload);
  yield put(events.removeEventSuccess({ eventId, ...payload }));
  if (!payload || payload.recurringModifyType === 'all') yield put(removePostEvent({ postId: eventId }));
}

/** Changes the copies in the calendar's answers, too. An answer on its way may not know of the change yet: it is asked for again. */
async function changeAnswers(action: Action) {
  const cache = await import('@/api/queryClient').catch(() => undefined);
  const month = { queryKey: ['events'] };
  const agenda = { queryKey: ['eventList'] };
  cache?.queryClient.setQueriesData<EventRecord[]>(month, (events) => events && listAfter(events, action));
  cache?.queryClient.setQueriesData<{ pages: { items: EventRecord[] }[] }>(
    agenda,
    (list) => list && { ...list, pages: list.pages.map((page) => ({ ...page, items: listAfter(page.items, action) })) },
  );
  /** The list of confirmed events may be older than a new registration, and lack its event. */
  const isPromise = eventChanged.match(action) && takesPart(action.payload.changes.members);
  const isDue = ({ state, queryKey }: Query) => state.fetchStatus === 'fetching' || (isPromise && queryKey.at(-1) === 'confirmed');
  for (const answers of [month, agenda]) void cache?.queryClient.refetchQueries({ ...answers, type: 'active', predicate: isDue });
}

export const eventsWatcherSagas: ForkEffect[] = [
  watch(events.addEventMemberRequest, addEventMemberWorkerSaga, events.addEventMemberFailure),
  watch(events.removeEventMemberRequest, removeEventMemberWorkerSaga, events.removeEventMemberFailure),
  watch(events.getEventByIdRequest, getEventByIdWorkerSaga),
  watch(events.getAutocompleteEventsRequest, getAutocompleteEventsWorkerSaga, events.getAutocompleteEventsFailure),
  watch(events.updateEventRequest, updateEventWorkerSaga, events.updateEventFailure),
  watch(events.removeEventRequest, removeEventWorkerSaga, events.removeEventFailure),
  watch(events.addEventGuestRequest, addEventGuestWorkerSaga, events.addEventMemberFailure),
  takeEvery(changesLists, changeAnswers),
];

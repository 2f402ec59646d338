import type { EventGuest, EventRecord } from '@/api/EventRecord';
import type { RecConfig, SeriesRemoval } from '@/api/events';
import { classicAction, failureOf } from '@/state/actions/classicAction';
import type { CalendarParams } from './events';

/** `name` says whether they belong to the month or to the agenda. */
export const setEvents = classicAction('GET_EVENTS_SUCCESS', (events: EventRecord[], name: 'events' | 'eventList') => ({ events, name }));
export const setEventParams = classicAction('SET_EVENT_PARAMS', (params: CalendarParams) => ({ params }));

/**
 * `child` is true for one date of a series, which `startDate` and `endDate` tell. `known` is the event as a list has it, shown until the
 * answer is there.
 */
export const getEventByIdRequest = classicAction(
  'GET_EVENT_BY_ID_REQUEST',
  (eventId: string, child?: boolean, startDate?: string, endDate?: string, known?: EventRecord) => ({ eventId, child, startDate, endDate, known }),
);
/** `asked` is the `eventKey` of the request. */
export const getEventByIdSuccess = classicAction('GET_EVENT_BY_ID_SUCCESS', (event: EventRecord | undefined, asked: string) => ({ event, asked }));
export const getEventByIdFailure = classicAction('GET_EVENT_BY_ID_FAILURE', (error: unknown, asked: string) => ({ error, asked }));
export const clearCurrentEvent = classicAction('CLEAR_CURRENT_EVENT');

/** `recConfig` is the date of a series. */
export const addEventMemberRequest = classicAction('ADD_EVENT_MEMEBER_REQUEST', (eventId: string, userId: string, recConfig?: RecConfig) => ({
  eventId, userId, recConfig,
}));
export const addEventMemberSuccess = classicAction('ADD_EVENT_MEMEBER_SUCCESS');
export const addEventMemberFailure = failureOf('ADD_EVENT_MEMEBER_FAILURE');

export const removeEventMemberRequest = classicAction('REMOVE_EVENT_MEMEBER_REQUEST', (eventId: string, userId: string) => ({ eventId, userId }));
export const removeEventMemberSuccess = classicAction('REMOVE_EVENT_MEMEBER_SUCCESS');
export const removeEventMemberFailure = failureOf('REMOVE_EVENT_MEMEBER_FAILURE');

export const addEventGuestRequest = classicAction('ADD_EVENT_GUEST_REQUEST', (eventId: string, email: string, guest: EventGuest) => ({
  eventId, email, guest,
}));

export const getAutocompleteEventsRequest = classicAction('GET_AUTOCOMPLETE_EVENTS_REQUEST');
export const getAutocompleteEventsSuccess = classicAction('GET_AUTOCOMPLETE_EVENTS_SUCCESS', (autocompletes: { text?: string }[]) => ({ autocompletes }));
export const getAutocompleteEventsFailure = failureOf('GET_AUTOCOMPLETE_EVENTS_FAILURE');

/** Returns the saved event when it is dispatched by `answered`. */
export const updateEventRequest = classicAction('UPDATE_EVENT_REQUEST', (event: { eventObj: { _id: string } }) => ({ event }));
export const updateEventSuccess = classicAction('UPDATE_EVENT_SUCCESS');
export const updateEventFailure = failureOf('UPDATE_EVENT_FAILURE');

/** `notify` tells the participants. `payload` names the dates of a series. */
export const removeEventRequest = classicAction('REMOVE_EVENT_REQUEST', (eventId: string, notify: boolean, payload?: SeriesRemoval) => ({
  eventId, notify, payload,
}));
export const removeEventSuccess = classicAction('REMOVE_EVENT_SUCCESS', ({ eventId, ...removal }: { eventId: string } & Partial<SeriesRemoval>) => ({
  eventId, ...removal,
}));
export const removeEventFailure = failureOf('REMOVE_EVENT_FAILURE');

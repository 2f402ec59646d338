import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { EventRecord } from '@/api/EventRecord';
import { entriesOf } from '@/state/lists/pagedList';
import { nothingOpen, openRecordOf, type Opening } from '@/state/records/openRecord';
import type { RootState } from '@/state/store';
import { changesCopies, changesLists, copyAfter, eventKey, listAfter } from './eventCopies';
import * as actions from './eventsActions';

/** What the calendar shows, by default today. */
export interface CalendarParams {
  /** From 1 to 12. */
  month?: number;
  day?: number;
  year?: number;
  qView?: 'month' | 'agenda';
  /** "all", "invited", "confirmed", or whatever else the association starts with. */
  qStatus?: string;
}

export interface EventsState {
  /** The event whose page is open. Of a series, it is one date. */
  currentEvent: EventRecord | null;
  currentEventOpening: Opening;
  eventIsLoading: boolean;
  events: EventRecord[];
  eventList: EventRecord[];
  eventParams: CalendarParams;
  /** The suggestions for the organisers of a new event. */
  eventSubs: { text?: string }[];
  eventSubsIsLoading: boolean;
  addMemberIsLoading: boolean;
}

const initialState: EventsState = {
  currentEvent: null,
  currentEventOpening: nothingOpen,
  eventIsLoading: false,
  events: [],
  eventList: [],
  eventParams: {},
  eventSubs: [],
  eventSubsIsLoading: false,
  addMemberIsLoading: false,
};

const lists = ['events', 'eventList'] as const;

export const shownEvent = openRecordOf({ record: 'currentEvent', opening: 'currentEventOpening' });

const keyAsked = ({ eventId, child, startDate }: { eventId: string; child?: boolean; startDate?: string }) =>
  eventKey({ _id: eventId, isRecurring: child, startDate });

export const events = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setEvents, (state, { name, events: loaded }) => {
      state[name] = loaded;
    })
    .addCase(actions.setEventParams, (state, { params }) => {
      Object.assign(state.eventParams, params);
    })
    .addCase(actions.getEventByIdRequest, (state, action) => {
      state.eventIsLoading = true;
      shownEvent.ask(state, keyAsked(action), action.known);
    })
    .addCase(actions.getEventByIdSuccess, (state, { event, asked }) => {
      state.eventIsLoading = false;
      shownEvent.take(state, asked, event);
    })
    .addCase(actions.getEventByIdFailure, (state, { error, asked }) => {
      state.eventIsLoading = false;
      shownEvent.fail(state, asked, error);
    })
    .addCase(actions.clearCurrentEvent, (state) => shownEvent.close(state))
    .addCase(actions.getAutocompleteEventsRequest, (state) => {
      state.eventSubsIsLoading = true;
    })
    .addCase(actions.getAutocompleteEventsSuccess, (state, { autocompletes }) => {
      state.eventSubsIsLoading = false;
      state.eventSubs = autocompletes;
    })
    .addCase(actions.getAutocompleteEventsFailure, (state) => {
      state.eventSubsIsLoading = false;
    })
    .addMatcher(changesLists, (state, action) => {
      for (const name of lists) state[name] = listAfter(entriesOf(state[name]), action);
    })
    .addMatcher(changesCopies, (state, action) => {
      if (state.currentEvent) state.currentEvent = copyAfter(state.currentEvent, action);
    })
    .addMatcher(isAnyOf(actions.updateEventRequest, actions.removeEventRequest), (state) => {
      state.eventIsLoading = true;
    })
    .addMatcher(
      isAnyOf(actions.updateEventSuccess, actions.updateEventFailure, actions.removeEventSuccess, actions.removeEventFailure),
      (state) => {
        state.eventIsLoading = false;
      },
    )
    .addMatcher(isAnyOf(actions.addEventMemberRequest, actions.removeEventMemberRequest), (state) => {
      state.addMemberIsLoading = true;
    })
    .addMatcher(
      isAnyOf(actions.addEventMemberSuccess, actions.addEventMemberFailure, actions.removeEventMemberSuccess, actions.removeEventMemberFailure),
      (state) => {
        state.addMemberIsLoading = false;
      },
    ),
);

export const selectCurrentEvent = (state: RootState) => state.events.currentEvent;

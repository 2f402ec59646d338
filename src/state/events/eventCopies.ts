import { createAction, isAnyOf, type Action } from '@reduxjs/toolkit';
import type { EventParticipant, EventRecord, WaitListEntry } from '@/api/EventRecord';
import type { SeriesDate } from '@/api/events';
import { addEventComment, deleteEventComment } from '@/state/comments';
import { idOf, isMe } from '@/state/session/me';
import { removeEventSuccess } from './eventsActions';

// One event stands in several places: posts, month, agenda and its own page. Each of them holds a copy.

const instant = (date: string | undefined) => (date ? new Date(date).getTime() : NaN);
export const isSameTime = (one: string | undefined, other: string | undefined) => instant(one) === instant(other);

export const isSeries = ({ recurringConfig, isRecurring }: Partial<EventRecord>) => Boolean(isRecurring || recurringConfig);

/** Tells the pages of events apart: each date of a series has its own. */
export const eventKey = ({ _id, isRecurring, startDate }: Pick<EventRecord, '_id' | 'isRecurring' | 'startDate'>) =>
  isRecurring && startDate ? `${_id} ${instant(startDate)}` : _id;

/** For requests about one date of a series. */
export const dateOf = (event: EventRecord): SeriesDate | undefined =>
  isSeries(event) ? { child: true, startDate: event.startDate, endDate: event.endDate } : undefined;

export const takesPart = (members: readonly EventParticipant[] = []) => members.some(({ id }) => isMe(id));
export const isWaiting = (waitList: readonly WaitListEntry[] = []) => waitList.some(({ user }) => isMe(user));

/** For answers that are laid over a copy. They may name organisers and circles by their ids alone, and the copy would lose their names. */
export const withoutNames = ({ organizers, invitedKreises, ...changes }: Partial<EventRecord>) => changes;

interface Change {
  eventId: string;
  changes: Partial<EventRecord>;
  /** The date of a series that this is about. Without one it's about all of them. */
  startDate?: string;
}

/** What an answer says about an event. */
export const eventChanged = createAction<Change>('events/changed');
/** Of a series, somebody has left the date at `startDate`, or without one all dates. `changes` may then be about any of them. */
export const memberLeft = createAction<Change & { userId: string }>('events/memberLeft');

/** The copy of a series keeps its own date, since `changes` may be about another one. */
function withChanges(event: EventRecord, changes: Partial<EventRecord>): EventRecord {
  const { startDate, endDate } = event;
  return { ...event, ...changes, _id: event._id, ...(isSeries(event) && { startDate, endDate }) };
}

const withoutMember = (event: EventRecord, userId: string): EventRecord => ({
  ...event,
  members: event.members?.filter(({ id }) => idOf(id) !== userId),
  waitList: event.waitList?.filter(({ user }) => idOf(user) !== userId),
  acceptedGuests: event.acceptedGuests?.filter((guest: string | { _id?: string; email?: string }) => idOf(guest) !== userId),
});

/** An event after its editor has saved it; in a series, the date that began at `startDate`. */
export const eventSaved = createAction<{ event: EventRecord; startDate?: string }>('events/saved');

export const changesCopies = isAnyOf(eventChanged, eventSaved, memberLeft, addEventComment.fulfilled, deleteEventComment.fulfilled);

const isMeant = (event: EventRecord, { eventId, startDate }: Pick<Change, 'eventId' | 'startDate'>) =>
  event._id === eventId && (!startDate || !isSeries(event) || isSameTime(event.startDate, startDate));

/** The copy after the action, or the same one if that was about another event. */
export function copyAfter(event: EventRecord, action: Action): EventRecord {
  const { _id, comments = [] } = event;
  if (eventChanged.match(action)) return isMeant(event, action.payload) ? withChanges(event, action.payload.changes) : event;
  if (eventSaved.match(action)) {
    const { event: saved, startDate } = action.payload;
    return isMeant(event, { eventId: saved._id, startDate }) ? saved : event;
  }
  if (memberLeft.match(action)) {
    const { changes, userId } = action.payload;
    if (!isMeant(event, action.payload)) return event;
    const left = withoutMember(event, userId);
    return isSeries(event) ? left : withChanges(left, changes);
  }
  if (addEventComment.fulfilled.match(action) && action.meta.arg.eventId === _id) return { ...event, comments: [...comments, action.payload._id] };
  if (deleteEventComment.fulfilled.match(action) && action.meta.arg.eventId === _id) return { ...event, comments: comments.slice(1) };
  return event;
}

/** Whether a removal takes this copy along. */
function isRemoved({ _id, startDate }: EventRecord, { eventId, recurringModifyType, date }: ReturnType<typeof removeEventSuccess>) {
  if (_id !== eventId) return false;
  if (recurringModifyType === 'single') return isSameTime(startDate, date);
  return recurringModifyType !== 'following' || instant(startDate) >= instant(date);
}

export const changesLists = isAnyOf(changesCopies, removeEventSuccess);

/** What becomes of the copies in a month or in the agenda. */
export const listAfter = (events: readonly EventRecord[], action: Action) =>
  removeEventSuccess.match(action) ? events.filter((event) => !isRemoved(event, action)) : events.map((event) => copyAfter(event, action));

import { nanoid } from '@reduxjs/toolkit';
import { addEvent, getEvents } from '@/api/events';
import type { EventRecord } from '@/api/EventRecord';
import { sendOnce } from '@/state/drafts/sending';
import { isMe } from '@/state/session/me';
import { store } from '@/state/store';
import { selectDraft } from '@/state/drafts/writing';
import { weekdayOf } from '@/ui/events/recurrence/configRRules';
import { begunForms } from '@/ui/fields/useKeptForm';

const owner = 'event/new';
const { dispatch, getState } = store;

const saveOf = (about: string) => `save/${about}`;
const isOnItsWay = (about: string) => selectDraft(getState(), saveOf(about)).isSending === true;

/** The draft of a new event that was begun, but not of one that is being sent: it would be sent twice. */
export function newEventOwner() {
  const begun = begunForms().filter((about) => about === owner || about.startsWith(`${owner}/`));
  return begun.find((about) => !isOnItsWay(about)) ?? (isOnItsWay(owner) ? `${owner}/${nanoid()}` : owner);
}

type NewEvent = Pick<EventRecord, 'title' | 'startDate' | 'recurringConfig'>;

/** When it first takes place: a series may be given a start that isn't one of its own days. */
function minuteOf({ startDate = '', recurringConfig: { byweekday = [], interval } = {} }: NewEvent) {
  const date = new Date(startDate);
  const isOwnDay = () => byweekday.length === 0 || byweekday.includes(weekdayOf(date));
  const fromSunday = 7 * (Number(interval) || 1) - 6; // to the Monday of its next week
  for (let tries = 0; tries < 7 && !isOwnDay(); tries += 1) date.setDate(date.getDate() + (weekdayOf(date) === 'SU' ? fromSunday : 1));
  return date.setSeconds(0, 0);
}

async function findNewEvent(event: NewEvent) {
  const day = new Date(minuteOf(event));
  const events = await getEvents(day.getMonth() + 1, day.getFullYear());
  return events.find((each) => each.title?.trim() === event.title?.trim() && minuteOf(each) === minuteOf(event) && isMe(each.sender));
}

/** Sent twice, it would invite everybody twice. */
export const addEventOnce = (about: string, event: NewEvent) => dispatch(sendOnce<unknown>(saveOf(about), event, () => addEvent(event), () => findNewEvent(event)));

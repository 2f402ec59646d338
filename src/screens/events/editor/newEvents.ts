import { nanoid } from '@reduxjs/toolkit';
import { addEvent, getEvents } from '@/api/events';
import type { EventRecord } from '@/api/EventRecord';
import { sendOnce } from '@/state/drafts/sending';
import { isMe } from '@/state/session/me';
import { store } from '@/state/store';
import { selectDraft } from '@/state/drafts/writing';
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

type NewEvent = Pick<EventRecord, 'title' | 'startDate'>;

const minuteOf = ({ startDate = '' }: NewEvent) => new Date(startDate).setSeconds(0, 0);

async function findNewEvent(event: NewEvent) {
  const day = new Date(minuteOf(event));
  const events = await getEvents(day.getMonth() + 1, day.getFullYear());
  return events.find((each) => each.title?.trim() === event.title?.trim() && minuteOf(each) === minuteOf(event) && isMe(each.sender));
}

/** Sent twice, it would invite everybody twice. */
export const addEventOnce = (about: string, event: NewEvent) => dispatch(sendOnce<unknown>(saveOf(about), event, () => addEvent(event), () => findNewEvent(event)));

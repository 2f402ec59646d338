import { nanoid } from '@reduxjs/toolkit';
import { addEvent, getEvents } from '@/api/events';
import type { EventRecord } from '@/api/EventRecord';
import { isUnanswered } from '@/api/noAnswer';
import { storage } from '@/platform/storage/storage';
import { idOf } from '@/state/events/eventCopies';
import { begunForms } from '@/ui/fields/useDraft';

const owner = 'event/new';

/** New events that are being sent, by the owners of their drafts. */
const onTheirWay = new Set<string>();

/** Of the new event that was begun, if there is one. What is on its way comes back only once it is refused: else it would be sent twice. */
export function newEventOwner() {
  const begun = begunForms().filter((about) => about === owner || about.startsWith(`${owner}/`));
  return begun.find((about) => !onTheirWay.has(about)) ?? (onTheirWay.has(owner) ? `${owner}/${nanoid()}` : owner);
}

export async function sendNewEvent(about: string, send: () => Promise<void>) {
  onTheirWay.add(about);
  try {
    await send();
  } finally {
    onTheirWay.delete(about);
  }
}

type NewEvent = Pick<EventRecord, 'title' | 'startDate'>;

/** As they went out, and no answer came: they may have arrived. */
const unanswered = new Set<string>();

const minuteOf = ({ startDate = '' }: NewEvent) => new Date(startDate).setSeconds(0, 0);

async function hasArrived(event: NewEvent) {
  const day = new Date(minuteOf(event));
  const events = await getEvents(day.getMonth() + 1, day.getFullYear());
  return events.some((each) => each.title?.trim() === event.title?.trim() && minuteOf(each) === minuteOf(event) && idOf(each.sender) === storage.getString('userID'));
}

/** Whoever sends it again because no answer came would invite everybody twice. */
export async function addEventOnce(event: NewEvent) {
  const sent = JSON.stringify(event);
  try {
    if (!unanswered.has(sent) || !(await hasArrived(event))) await addEvent(event);
    unanswered.delete(sent);
  } catch (failure) {
    if (isUnanswered(failure)) unanswered.add(sent);
    throw failure;
  }
}

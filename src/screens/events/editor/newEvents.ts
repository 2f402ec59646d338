import { nanoid } from '@reduxjs/toolkit';
import { addEvent, getEvents } from '@/api/events';
import type { EventRecord } from '@/api/EventRecord';
import { sendOnce } from '@/api/sendOnce';
import { storage } from '@/platform/storage/storage';
import { idOf } from '@/state/events/eventCopies';
import { begunForms } from '@/ui/fields/useKeptForm';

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

const minuteOf = ({ startDate = '' }: NewEvent) => new Date(startDate).setSeconds(0, 0);

async function findNewEvent(event: NewEvent) {
  const day = new Date(minuteOf(event));
  const events = await getEvents(day.getMonth() + 1, day.getFullYear());
  return events.find((each) => each.title?.trim() === event.title?.trim() && minuteOf(each) === minuteOf(event) && idOf(each.sender) === storage.getString('userID'));
}

/** Sent twice, it would invite everybody twice. */
export const addEventOnce = (event: NewEvent) => sendOnce<unknown>(event, () => addEvent(event), () => findNewEvent(event));

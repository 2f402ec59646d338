import type { EventRecord } from '@/api/EventRecord';
import { storage } from '@/platform/storage/storage';
import { eventKey } from '@/state/events/eventCopies';

/** Of changed events. Each ends with whether it was accepted. The answer may never come to a session that has ended. */
const saves = new Map<string, Promise<boolean>>();

const keyOf = (event: EventRecord) => `${storage.getString('token')} ${eventKey(event)}`;

export const runningSave = (event: EventRecord) => saves.get(keyOf(event));

export function noteSave(event: EventRecord, save: Promise<unknown>) {
  const key = keyOf(event);
  const end = (isAccepted: boolean) => {
    saves.delete(key);
    return isAccepted;
  };
  saves.set(key, save.then(() => end(true), () => end(false)));
}

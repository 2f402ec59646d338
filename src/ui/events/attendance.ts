import type { EventRecord } from '@/api/EventRecord';
import { isMe, isWaiting, takesPart } from '@/state/events/eventCopies';
import type { LanguageDictionary } from '@/texts/LanguageDictionary';

interface Places {
  members?: EventRecord['members'];
  waitList?: EventRecord['waitList'];
  /** 0 or nothing means no limit. */
  limit?: number | string;
}

/** The member's place in an event, or in a part of one. */
export function attendanceOf({ members = [], waitList, limit = 0 }: Places) {
  const registered = takesPart(members);
  const waiting = isWaiting(waitList);
  const places = Number(limit) || 0;
  return { registered, waiting, active: registered || waiting, places, isFull: places > 0 && members.length >= places };
}

/** The registration is elsewhere: the app only records who is interested. */
export const isElsewhere = ({ registration }: EventRecord) => registration?.type !== 'app';

/** What the button says that registers a member, or takes that back. */
export function registrationLabel({ btn, eventLabels: texts }: LanguageDictionary, event: EventRecord, { registered, waiting }: ReturnType<typeof attendanceOf>) {
  if (waiting) return texts.removeFromWaitList;
  if (isElsewhere(event)) return registered ? texts.notInterested : texts.interested;
  return registered ? btn.cancelEventBtn : btn.acceptBtn;
}

export const organizes = ({ organizers = [] }: EventRecord) => organizers.some(isMe);

export const mayEdit = (event: EventRecord) => isMe(event.sender) || organizes(event);

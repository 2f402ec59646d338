import type { EventPartRecord, EventRecord } from '@/api/EventRecord';
import { isWaiting, takesPart } from '@/state/events/eventCopies';
import { isMe } from '@/state/session/me';

/** An event, or a part of one. */
export type Places = Partial<Pick<EventRecord, 'members' | 'waitList' | 'participantsLimit'> & Pick<EventPartRecord, 'maxMembers'>>;

/** The member's place there. Without a limit, `places` is 0. */
export function attendanceOf({ members = [], waitList, participantsLimit = 0, maxMembers = participantsLimit }: Places) {
  const registered = takesPart(members);
  const waiting = isWaiting(waitList);
  const places = Number(maxMembers) || 0;
  return { registered, waiting, active: registered || waiting, places, isFull: places > 0 && members.length >= places };
}

/** The registration is elsewhere: the app only records who is interested. */
export const isElsewhere = ({ registration }: EventRecord) => registration?.type !== 'app';

export const organizes = ({ organizers = [] }: EventRecord) => organizers.some(isMe);

export const mayEdit = (event: EventRecord) => isMe(event.sender) || organizes(event);

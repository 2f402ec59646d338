import type { MentoringRequest, MentoringRequests } from '@/api/mentoring';
import { config } from '@/platform/config';

/** The number on the menu and on the tab: the first that isn't zero. */
export const mentoringBadge = ({ incomingRequests, outgoingRequests, mentors }: MentoringRequests) =>
  incomingRequests.length || outgoingRequests.length || mentors.filter(({ isInformed }) => !isInformed).length;

export const isFinished = ({ status }: MentoringRequest) => status === 'finished';
export const isOver = ({ status }: MentoringRequest) => status !== 'sent' && status !== 'accepted';

interface Change {
  request: MentoringRequest;
  /** The text that tells of the change. A new mentorship needs none. */
  message?: 'mentorEndedMentorship' | 'mentorRejectedMentorship' | 'menteeEndedMentorship' | 'menteeRejectedMentorship';
}

/** The changes by the other side that the member doesn't know of yet. */
export function untoldChanges({ incomingRequests, outgoingRequests, mentees, mentors }: MentoringRequests, own: { _id: string; isMentor?: boolean }) {
  const over = (requests: MentoringRequest[], message: Change['message']): Change[] => requests.filter(isOver).map((request) => ({ request, message }));
  const all: Change[] = own.isMentor
    ? [...over(mentees, 'menteeEndedMentorship'), ...over(incomingRequests, 'menteeRejectedMentorship')]
    : [
        ...over(mentors, 'mentorEndedMentorship'),
        ...over(outgoingRequests, 'mentorRejectedMentorship'),
        ...mentors.filter(({ status }) => status === 'accepted').map((request) => ({ request })),
      ];
  return all.filter(({ request }) => !request.isInformed && request.finisherId !== own._id);
}

/** Why the member can't ask this mentor now: the name of a text, or "asked", which needs none. */
export function requestLimit({ outgoingRequests, mentors }: MentoringRequests, mentorId: string, onlyOne = config.VUD_MENTORING) {
  const current = mentors.filter((request) => !isFinished(request));
  const isTo = ({ receiver }: MentoringRequest) => receiver._id === mentorId;
  if (current.some(isTo)) return 'maxMentoring';
  if (!onlyOne) return outgoingRequests.some((request) => isTo(request) && !isOver(request)) ? 'asked' : undefined;
  if (outgoingRequests.some(isTo)) return 'maxMentoring';
  return current.length + outgoingRequests.length > 0 ? 'maxParalelMentoring' : undefined;
}

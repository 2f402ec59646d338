import type { MentoringRequest, MentoringRequests } from '@/api/mentoring';
import { mentoringBadge, requestLimit, untoldChanges } from './requests';

const request = (_id: string, fields: Partial<MentoringRequest> = {}): MentoringRequest => ({
  _id, sender: { _id: 'mentee' }, receiver: { _id: 'mentor' }, status: 'sent', ...fields,
});
const lists = (given: Partial<MentoringRequests>): MentoringRequests => ({ incomingRequests: [], outgoingRequests: [], mentees: [], mentors: [], ...given });
const some = (count: number, fields?: Partial<MentoringRequest>) => Array.from({ length: count }, (_none, index) => request(`${index}`, fields));

test.each([
  [{ incomingRequests: some(2), outgoingRequests: some(5), mentors: some(1) }, 2],
  [{ outgoingRequests: some(5), mentors: some(1) }, 5],
  [{ mentors: [...some(2, { isInformed: true }), ...some(1, { status: 'finished' })] }, 1],
  [{ mentees: some(3) }, 0],
])('the badge is the first number that is not zero', (given, badge) => {
  expect(mentoringBadge(lists(given))).toBe(badge);
});

const to = (_id: string, status: MentoringRequest['status']) => [request('1', { receiver: { _id }, status })];

test.each([
  ['with nobody asked', {}, undefined, undefined],
  ['who is the own mentor', { mentors: to('mentor', 'accepted') }, 'maxMentoring', 'maxMentoring'],
  ['who was the own mentor', { mentors: to('mentor', 'finished') }, undefined, undefined],
  ['whose mentorship the association has ended', { mentors: to('mentor', 'force_finish') }, 'maxMentoring', 'maxMentoring'],
  ['who is asked already', { outgoingRequests: to('mentor', 'sent') }, 'maxMentoring', 'asked'],
  ['who has declined, which the mentee has yet to be told', { outgoingRequests: to('mentor', 'declined') }, 'maxMentoring', undefined],
  ['while another one is asked', { outgoingRequests: to('other', 'sent') }, 'maxParalelMentoring', undefined],
  ['beside the own mentor', { mentors: to('other', 'accepted') }, 'maxParalelMentoring', undefined],
])('a mentor %s', (_case, given, whereOnlyOne, elsewhere) => {
  expect([requestLimit(lists(given), 'mentor', true), requestLimit(lists(given), 'mentor', false)]).toEqual([whereOnlyOne, elsewhere]);
});

test('a member hears of what the other side has changed, and never of own changes', () => {
  const given = lists({
    mentors: [request('own end', { status: 'finished', finisherId: 'me' }), request('new', { status: 'accepted' }), request('end', { status: 'force_finish' })],
    outgoingRequests: [request('open'), request('refusal', { status: 'declined', finisherId: 'mentor' })],
    mentees: [request('told', { status: 'finished', isInformed: true }), request('left', { status: 'finished' })],
    incomingRequests: [request('asks'), request('withdrawn', { status: 'cancelled' })],
  });
  const told = (isMentor: boolean) => untoldChanges(given, { _id: 'me', isMentor }).map(({ request: { _id }, message }) => [_id, message]);
  expect(told(false)).toEqual([['end', 'mentorEndedMentorship'], ['refusal', 'mentorRejectedMentorship'], ['new', undefined]]);
  expect(told(true)).toEqual([['left', 'menteeEndedMentorship'], ['withdrawn', 'menteeRejectedMentorship']]);
});

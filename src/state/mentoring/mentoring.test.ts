import { backEnd } from '../../../tests/backEnd';
import type { MentoringRequest } from '@/api/mentoring';
import { store } from '@/state/store';
import { changeRequest, getMentoringRequests, markAsTold } from './mentoring';

const luna: MentoringRequest = { _id: 'luna', sender: { _id: 'luna' }, receiver: { _id: 'bert' }, status: 'sent' };
const withLuna = { Boolean: true, Data: { incomingRequests: [{ ...luna, receiver: null }, { ...luna, _id: 'left', sender: null }], mentees: null } };
const afterwards = { Boolean: true, Data: { mentees: [{ ...luna, status: 'accepted' }] } };

const places = () => {
  const { incomingRequests, mentees } = store.getState().mentoring.requests;
  return [incomingRequests, mentees].map((list) => list.map(({ _id }) => _id));
};

/** Answers come when the test says so, in any order. */
function held() {
  const waiting: ((body: object) => void)[] = [];
  return { answering: () => new Promise<object>((resolve) => waiting.push((body) => resolve({ body }))), waiting };
}
const settle = () => jest.advanceTimersByTimeAsync(0);

beforeEach(async () => {
  backEnd.reset({ 'GET /mentoring/request': () => ({ body: withLuna }) });
  await store.dispatch(getMentoringRequests());
});

test('an accepted request stands once and with the mentees, whenever the lists arrive that were asked for before', async () => {
  expect(places()).toEqual([['luna'], []]);
  const { answering, waiting } = held();
  backEnd.answers['GET /mentoring/request'] = answering;
  const load = store.dispatch(getMentoringRequests());
  await settle();
  await store.dispatch(changeRequest({ request: luna, status: 'accepted' }));
  expect(places()).toEqual([[], ['luna']]);
  waiting[0]?.(withLuna);
  await settle();
  expect(places()).toEqual([[], ['luna']]);
  waiting[1]?.(afterwards);
  await load;
  expect(places()).toEqual([[], ['luna']]);
});

test('a refused change leaves the lists as they are by now: the other side may have ended it', async () => {
  backEnd.answers['PATCH /mentoring/request/luna/accepted'] = () => ({ status: 409, body: { Boolean: false, Status: 'Zu spät.' } });
  const accept = () => store.dispatch(changeRequest({ request: luna, status: 'accepted' })).unwrap();
  await expect(accept()).rejects.toMatchObject({ message: 'Zu spät.' });
  await settle();
  expect(places()).toEqual([['luna'], []]);
  backEnd.answers['GET /mentoring/request'] = () => ({ body: { Boolean: true, Data: {} } });
  await expect(accept()).rejects.toMatchObject({ message: 'Zu spät.' });
  await settle();
  expect(places()).toEqual([[], []]);
});

test('of two loads the later one counts', async () => {
  const { answering, waiting } = held();
  backEnd.answers['GET /mentoring/request'] = answering;
  const loads = [store.dispatch(getMentoringRequests()), store.dispatch(getMentoringRequests())];
  await settle();
  waiting[1]?.(afterwards);
  await settle();
  waiting[0]?.(withLuna);
  await Promise.all(loads);
  expect(places()).toEqual([[], ['luna']]);
});

test('a change that was told is not told again while the association takes note of it, nor when it fails to', async () => {
  const { answering, waiting } = held();
  backEnd.answers['PATCH /mentoring/request/luna/seen'] = answering;
  const note = store.dispatch(markAsTold(luna));
  await settle();
  expect(store.getState().mentoring.told).toEqual({ 'luna/sent': 'noting' });
  waiting[0]?.({ Boolean: false });
  await note;
  expect(store.getState().mentoring.told).toEqual({ 'luna/sent': 'failed' });
});

import { backEnd } from '../../../tests/backEnd';
import type { UserProfile } from '@/api/UserProfile';
import { store } from '@/state/store';
import { shownMember } from '@/state/users/users';
import { clearCurrentUser, getUserProfileRequest } from '@/state/users/usersActions';

const settle = () => jest.advanceTimersByTimeAsync(0);
const accepted = (_id: string): object => ({ body: { Boolean: true, Data: { _id, name: `${_id}, whole` } } });

/** Answers arrive when the test says so. */
const waiting: Record<string, (answer: object) => void> = {};
const arrive = (id: string, answer = accepted(id)) => {
  waiting[id]?.(answer);
  return settle();
};

const open = (id: string, known?: UserProfile) => {
  store.dispatch(getUserProfileRequest(id, known));
  return settle();
};
const page = (id: string) => shownMember.read(store.getState().users, id);

beforeEach(() => {
  const later = (id: string) => () => new Promise<object>((resolve) => (waiting[id] = resolve));
  backEnd.reset({ 'GET /v2/userprofile/bert': later('bert'), 'GET /v2/userprofile/luna': later('luna') });
  store.dispatch(clearCurrentUser());
});

test("Bert's late answer leaves Luna's record open, and so does his refusal", async () => {
  await open('bert');
  await open('luna');
  await arrive('luna');
  await arrive('bert');
  expect(page('luna')).toMatchObject({ record: { _id: 'luna' }, loading: false });
  expect(page('bert')).toMatchObject({ record: null, loading: true });

  await open('bert');
  await open('luna');
  await arrive('bert', { status: 404, body: { Boolean: false, Status: 'Nein.' } });
  expect(page('luna')).toMatchObject({ loading: true, failed: false });
  expect(store.getState().response.showResponse).toBe(false);
});

test('what a row knows stands there until the answer comes, and stays when there is none', async () => {
  await open('luna', { _id: 'luna', name: 'Luna' });
  expect(page('luna')).toMatchObject({ record: { name: 'Luna' }, loading: true });
  await arrive('luna', { status: 500, body: { Boolean: false, Status: 'Später.' } });
  expect(page('luna')).toMatchObject({ record: { name: 'Luna' }, loading: false, failed: true, reason: 'Später.' });

  await open('luna', { _id: 'luna', name: 'Luna' });
  await arrive('luna');
  expect(page('luna')).toMatchObject({ record: { name: 'luna, whole' }, failed: false });
  await open('luna', { _id: 'luna', name: 'Luna' });
  expect(page('luna')).toMatchObject({ record: { name: 'luna, whole' }, loading: true });
});

test('an answer after the page was closed opens nothing, and a record that is gone counts as a failure', async () => {
  await open('bert');
  store.dispatch(clearCurrentUser());
  await arrive('bert');
  expect(store.getState().users.currentUser).toBeNull();

  await open('bert');
  await arrive('bert', { body: { Boolean: true } });
  expect(page('bert')).toMatchObject({ record: null, loading: false, failed: true });
});

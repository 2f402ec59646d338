import { backEnd } from '../../tests/backEnd';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import { storage } from '@/platform/storage/storage';
import type { UserProfile } from '@/api/UserProfile';
import * as realtime from '@/platform/network/realtime';
import { deleteAccount } from '@/state/auth/deleteAccount';
import { signInRequest, signOutRequest, updatePasswordRequest } from '@/state/auth/authActions';
import { getNewsList, getPinnedPosts } from '@/state/news/news';
import { getNotificationsRequests } from '@/state/notifications/notifications';
import { registration } from '@/state/auth/registration';
import { hideResponse } from '@/state/response';
import { finishSignOut } from '@/state/session/realtimeSession';
import { store } from '@/state/store';
import { getOwnerProfileRequest, updateUserPasswordRequest } from '@/state/users/usersActions';
import { navigationService } from '@/navigation/navigationService';
import './requestAnswers';

const mockSafe = new Map<string, string>();
jest.mock('expo-secure-store', () => ({
  setItemAsync: async (key: string, value: string) => mockSafe.set(key, value),
  getItemAsync: async (key: string) => mockSafe.get(key) ?? null,
  deleteItemAsync: async (key: string) => mockSafe.delete(key),
}));
jest.mock('@/platform/device/push', () => ({ ...jest.requireActual('@/platform/device/push.web'), getDeviceToken: async () => 'phone' }));
jest.mock('@/platform/network/realtime', () => ({
  signInFirebase: jest.fn(async () => {}),
  signOutFirebase: jest.fn(async () => {}),
  realtimeUser: jest.fn(async () => 'uid'),
}));

const record = (_id: string): UserProfile => ({ _id, firebaseID: `${_id}-chat`, email: `${_id}@example.org`, name: _id });
const session = (_id: string) => ({ body: { Boolean: true, Token: `${_id}-token`, Data: record(_id) } });
const expired = { status: 401, body: { Boolean: false } };

const settle = (milliseconds = 0) => jest.advanceTimersByTimeAsync(milliseconds);
const { dispatch, getState } = store;
const ownId = () => getState().users.user?._id;

async function signIn(_id: string) {
  backEnd.answers['POST /login'] = () => session(_id);
  dispatch(signInRequest(`${_id}@example.org`, 'secret'));
  await settle();
}

/** An answer that comes when the test says so. */
function held(answer: object) {
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  return { release, answering: () => released.then(() => answer) };
}

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  backEnd.reset({ 'POST /v2/device': () => ({ body: { Boolean: true, Data: { devicetoken: 'phone' } } }) });
  await signIn('anna');
});

afterEach(async () => {
  dispatch(signOutRequest());
  await settle(2000);
  jest.clearAllMocks();
  mockSafe.clear();
});

test('a sign-in has stored session and record when its flag falls', async () => {
  dispatch(signOutRequest());
  await settle();
  const whenDone: unknown[] = [];
  let wasLoading = false;
  const stop = store.subscribe(() => {
    const isLoading = getState().auth.authIsLoading;
    if (wasLoading && !isLoading) whenDone.push([storage.getString('token'), storage.getString('firebaseID'), ownId()]);
    wasLoading = isLoading;
  });
  await signIn('bert');
  stop();
  expect(whenDone).toEqual([['bert-token', 'bert-chat', 'bert']]);
});

test('a refused realtime sign-in fails the whole sign-in and stores nothing', async () => {
  dispatch(signOutRequest());
  await settle(1000);
  jest.mocked(realtime.signInFirebase).mockRejectedValueOnce({ message: 'Nein' });
  await signIn('bert');
  expect(storage.getString('token')).toBeUndefined();
  expect(getState()).toMatchObject({ auth: { authIsLoading: false }, users: { user: null }, response: { showResponse: true, response: { message: 'Nein' } } });
});

test('a device without room for the session names that as the reason', async () => {
  dispatch(signOutRequest());
  await settle(1000);
  jest.spyOn(keyValueStore, 'set').mockImplementation((key) => {
    if (key === 'token') throw new Error('full');
  });
  await signIn('bert');
  jest.mocked(keyValueStore.set).mockRestore();
  expect(storage.getString('token')).toBeUndefined();
  expect(getState().response).toMatchObject({ showResponse: true, response: { message: expect.stringContaining('Speicher des Geräts ist voll') } });
});

test('several expired requests sign out once and leave what belongs to the device', async () => {
  storage.set('userLang', 'ENG');
  backEnd.answers['GET /v2/profile/me'] = () => expired;
  for (let times = 0; times < 3; times++) dispatch(getOwnerProfileRequest('anna'));
  await settle();
  expect(backEnd.calls('DELETE /v2/device/phone')).toHaveLength(1);
  expect((['token', 'userID', 'firebaseID'] as const).map(storage.getString)).toEqual([undefined, undefined, undefined]);
  expect(storage.getString('userLang')).toBe('ENG');
  expect(getState().auth.authIsLoading).toBe(false);
});

test('a device that is still being registered is off the list after the sign-out', async () => {
  dispatch(signOutRequest());
  await settle(1000);
  const registration = held({ body: { Boolean: true, Data: { devicetoken: 'new-phone' } } });
  backEnd.answers['POST /v2/device'] = registration.answering;
  await signIn('bert');
  dispatch(signOutRequest());
  await settle();
  expect(backEnd.calls('DELETE /v2/device/phone')).toHaveLength(1);
  registration.release();
  await settle();
  expect(backEnd.asked.at(-1)?.call).toBe('DELETE /v2/device/new-phone');
});

test('a sign-out that the realtime database has not heard of is finished at the next start, unless somebody is signed in', async () => {
  jest.mocked(realtime.signOutFirebase).mockRejectedValueOnce(new Error('offline'));
  dispatch(signOutRequest());
  await settle(1000);
  await signIn('bert');
  await finishSignOut();
  expect(realtime.signOutFirebase).toHaveBeenCalledTimes(1);
  storage.delete('token');
  await finishSignOut();
  await finishSignOut();
  expect(realtime.signOutFirebase).toHaveBeenCalledTimes(2);
});

test('nothing of one member reaches the next, who signs in within the second', async () => {
  const profile = held({ body: { Boolean: true, Data: record('anna') } });
  const unread = held({ body: { Boolean: true, Data: [{ type: 'message', entity: 'x' }] } });
  const late401 = held(expired);
  backEnd.answers['GET /v2/profile/me'] = profile.answering;
  backEnd.answers['GET /v2/profile/notifications'] = unread.answering;
  dispatch(getOwnerProfileRequest('anna'));
  void dispatch(getNotificationsRequests());
  await settle();
  backEnd.answers['GET /v2/profile/me'] = late401.answering;
  dispatch(getOwnerProfileRequest('anna'));

  dispatch(signOutRequest());
  await settle(300);
  await signIn('bert');
  for (const answer of [profile, unread, late401]) answer.release();
  await settle(2000);

  expect(ownId()).toBe('bert');
  expect(storage.getString('token')).toBe('bert-token');
  expect(storage.getString('firebaseID')).toBe('bert-chat');
  expect(getState().notifications.message).toEqual([]);
});

test('the next member has ads too', async () => {
  backEnd.answers['GET /opt/allactive'] = () => ({ body: { Boolean: true, Data: [{ _id: 'messe' }] } });
  dispatch(signOutRequest());
  await settle(2000);
  await signIn('bert');
  expect(getState().news.ads.ads).toEqual([{ _id: 'messe' }]);
});

test('what was loaded goes a second after the sign-out, never while the session stands', async () => {
  const device = held({});
  backEnd.answers['DELETE /v2/device/phone'] = device.answering;
  dispatch(signOutRequest());
  await settle(3000);
  expect([ownId(), storage.getString('token')]).toEqual(['anna', 'anna-token']);
  device.release();
  await settle();
  expect([ownId(), storage.getString('token')]).toEqual([undefined, undefined]);
});

test('a new password from the link for another account takes the place of the session', async () => {
  backEnd.answers['GET /v2/profile/notifications'] = () => ({ body: { Boolean: true, Data: [{ type: 'message', entity: 'x' }] } });
  await dispatch(getNotificationsRequests());
  backEnd.answers['POST /login'] = () => session('bert');
  dispatch(updatePasswordRequest('a/b', 'New-1234', 'bert@example.org'));
  await settle();
  expect(backEnd.calls('POST /v4/checkpasstoken/a%2Fb')).toHaveLength(1);
  expect([ownId(), storage.getString('token')]).toEqual(['bert', 'bert-token']);
  expect(getState().notifications.message).toEqual([]);
});

test.each([
  ['a refusal', () => ({ status: 400, body: { Boolean: false } }), /^Link expired/, 'SignIn'],
  ['no answer', () => Promise.reject(new TypeError('Failed to fetch')), /^Bitte Internetverbindung prüfen/, null],
  ['a broken server', () => ({ status: 500, body: { Boolean: false, Status: 'Datenbank' } }), /^Datenbank/, null],
])('why a new password was not taken: %s', async (_name, answering, message, route) => {
  backEnd.answers['POST /v4/checkpasstoken/t'] = answering;
  dispatch(updatePasswordRequest('t', 'New-1234', 'anna@example.org'));
  await settle();
  expect(getState().response.response).toMatchObject({ message: expect.stringMatching(message), route });
});

test('a new password whose answer got lost lets in at the second try, though the link is used up', async () => {
  const path = 'POST /v4/checkpasstoken/lost';
  const tryAgain = async () => {
    dispatch(updatePasswordRequest('lost', 'New-1234', 'bert@example.org'));
    await settle();
  };
  backEnd.answers['POST /login'] = () => session('bert');
  backEnd.answers[path] = () => Promise.reject(new TypeError('Failed to fetch'));
  await tryAgain();
  expect(ownId()).toBe('anna');
  dispatch(hideResponse());
  backEnd.answers[path] = () => ({ status: 400, body: { Boolean: false } });
  await tryAgain();
  expect([ownId(), getState().response.response]).toMatchObject(['bert', { message: 'Profil aktualisiert' }]);
});

test('who is not let in with a new password still hears that it counts', async () => {
  backEnd.answers['POST /v4/checkpasstoken/t'] = () => ({ body: { Boolean: true, Status: 'Gespeichert.' } });
  backEnd.answers['POST /login'] = () => ({ status: 500, body: { Boolean: false, Status: 'Datenbank' } });
  dispatch(updatePasswordRequest('t', 'New-1234', 'anna@example.org'));
  await settle();
  expect(getState()).toMatchObject({ auth: { authIsLoading: false }, response: { response: { message: 'Gespeichert.\n\nDatenbank', route: 'SignIn' } } });
});

const emptyPage = { post: [], total: 0, page: 1 };
const pinned = { id: 'news', type: 'news', page: 1 } as const;
const pinnedPage = [getPinnedPosts.pending('pinned', pinned), getPinnedPosts.fulfilled(emptyPage, 'pinned', pinned)];
const ordinaryPage = [getNewsList.pending('ordinary', { page: 1 }), getNewsList.fulfilled(emptyPage, 'ordinary', { page: 1 })];

test.each([
  ['a pinned page', pinnedPage, 1],
  ['an ordinary page', ordinaryPage, 1],
  ['the sign-out', [signOutRequest()], 0],
])('a redirect waits for the feed: %s', async (_name, actions, opened) => {
  const navigate = jest.spyOn(navigationService, 'navigate').mockImplementation(() => {});
  backEnd.answers['GET /v2/post/news/pinned'] = () => new Promise(() => {});
  dispatch(signInRequest('anna@example.org', 'secret', 'https%3A%2F%2Fexample.org%2Fa.pdf'));
  await settle();
  expect(backEnd.calls('POST /v2/device')).toHaveLength(2);
  expect(navigate).not.toHaveBeenCalled();
  actions.forEach((action) => dispatch(action));
  await settle();
  ordinaryPage.forEach((action) => dispatch(action));
  expect(navigate.mock.calls).toEqual(Array(opened).fill(['Documents', { preopenedUri: 'https%3A%2F%2Fexample.org%2Fa.pdf' }]));
});

test.each([
  ['signs in and learns the id for the chat', 'cem-token', ['cem', 'cem-token', 'cem-chat'], undefined],
  ['leads to the sign-in where the answer brings no token', undefined, [undefined, undefined, undefined], expect.any(Function)],
])('a registration with a code %s', async (_case, Token, session, onClick) => {
  dispatch(signOutRequest());
  await settle(1000);
  backEnd.answers['POST /v2/register'] = () => ({ body: { Boolean: true, Token, Data: 'cem' } });
  backEnd.answers['GET /v2/profile/me'] = () => ({ body: { Boolean: true, Data: record('cem') } });
  const data = { name: 'Cem', lastname: 'C', email: 'cem@example.org', emailRepeat: '', password: 'x', isGuest: false, language: 'GER', invitationCode: 'k' };
  const messageTexts = { thankYou: 'Danke', thankYouWithoutCode: '', guestActivatedTitle: '', guestActivatedMessage: '' };
  await dispatch(registration({ data, isNew: true, messageTexts }));
  await settle();
  expect([ownId(), storage.getString('token'), storage.getString('firebaseID')]).toEqual(session);
  expect(getState().response.response).toEqual({ message: 'Danke', title: '', onClick, route: null });
});

test('of a change whose answer got lost no password is saved until it is known which one counts', async () => {
  const change = async () => {
    dispatch(updateUserPasswordRequest({ currentPassword: 'secret', newPassword: 'New-1234' }));
    await settle();
  };
  backEnd.answers['PATCH /v4/profile/password'] = () => Promise.reject(new TypeError('Failed to fetch'));
  await change();
  expect(mockSafe.size).toBe(0);
  backEnd.answers['PATCH /v4/profile/password'] = () => ({ status: 400, body: { Boolean: false, Status: 'Das aktuelle Passwort stimmt nicht.' } });
  await change();
  expect(mockSafe.get('credentials')).toContain('New-1234');
  expect(getState().response.response).toMatchObject({ message: 'Profil aktualisiert' });
});

test.each([
  ['was deleted though nobody answered', false, 'Der Account ist gelöscht.', 0],
  ['stands still', true, 'Error 401. Bitte loggen Sie sich erneut ein.', 1],
])('after a session that ended during the deletion of an account, the member hears that it %s', async (_case, user, message, saved) => {
  const lost = () => Promise.reject(new TypeError('Failed to fetch'));
  Object.assign(backEnd.answers, { 'DELETE /v2/profile': lost, 'GET /check-email': () => ({ body: { user } }), 'GET /v2/profile/me': () => expired });
  await expect(dispatch(deleteAccount(''))).rejects.toMatchObject({ code: 'no answer' });
  dispatch(getOwnerProfileRequest('anna'));
  await settle(1000);
  expect([storage.getString('token'), getState().response.response?.message, mockSafe.size]).toEqual([undefined, message, saved]);
});

test('the saved password follows a change and goes with the account', async () => {
  dispatch(updateUserPasswordRequest({ currentPassword: 'secret', newPassword: 'New-1234' }));
  await settle();
  expect(mockSafe.get('credentials')).toContain('New-1234');

  backEnd.answers['DELETE /v2/profile'] = () => ({ body: { Boolean: false, Status: 'Nein' } });
  await expect(dispatch(deleteAccount(''))).rejects.toEqual({ message: 'Nein' });
  expect([mockSafe.size, storage.getString('token')]).toEqual([1, 'anna-token']);

  backEnd.answers['DELETE /v2/profile'] = () => ({});
  await dispatch(deleteAccount(''));
  await settle(1000);
  expect([mockSafe.size, storage.getString('token'), ownId()]).toEqual([0, undefined, undefined]);
});

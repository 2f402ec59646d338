import type { UserProfile } from '@/api/UserProfile';
import { storage } from '@/platform/storage';
import { getNotificationsRequests, seenNotificationsRequests } from '@/state/notifications';
import { store } from '@/state/store';
import { backEnd } from '../../../tests/backEnd';
import { getOwnerProfileRequest, updateUserRequest } from './usersActions';

jest.mock('@/platform/environment', () => ({
  environment: { ...jest.requireActual('@/platform/environment').environment, COOKIE_SERVICE: 'https://cookies.test' },
}));

const settle = () => new Promise((resolve) => setTimeout(resolve, 20));
const { dispatch, getState } = store;
const anna: UserProfile = { _id: 'anna', name: ' Anna ', language: 'GER' };

beforeEach(() => {
  storage.set('token', 'anna-token');
  backEnd.reset();
});

test('the own profile stands whatever becomes of the cookie service', async () => {
  backEnd.answers['GET /v2/profile/me'] = () => ({ body: { Boolean: true, Data: { ...anna, cookie: 'a&b', language: 'ENG' } } });
  backEnd.answers['GET /'] = () => ({ status: 502 });
  dispatch(getOwnerProfileRequest('anna'));
  await settle();
  expect(backEnd.calls('GET /')).toHaveLength(1);
  expect(getState()).toMatchObject({ users: { user: { _id: 'anna' }, userIsLoading: false }, server: { isAlive: true }, response: { showResponse: false } });
  expect(storage.getString('userLang')).toBe('ENG');
});

test.each([
  ['says what the back end says', [], false, 'Gespeichert'],
  ['names the units that refused the login code', ['Kiel', 'Ulm'], false, expect.stringMatching(/hinzugefügt werden: "Kiel", "Ulm" $/)],
  ['says nothing when asked not to', [], true, undefined],
])('a stored profile %s', async (_name, InvalidZorvel, withoutMessage, message) => {
  store.dispatch({ type: 'HIDE_RESPONSE' });
  backEnd.answers['POST /v4/profile'] = ({ body }) => ({ body: { Boolean: true, Data: body, Status: 'Gespeichert', InvalidZorvel } });
  dispatch(updateUserRequest(anna, withoutMessage));
  await settle();
  expect(getState().users.user?.name).toBe('Anna');
  expect(getState().response.response?.message).toEqual(message);
});

test('unread records lie in the list of their kind until they are seen', async () => {
  const unread = [{ type: 'message', entity: 'a' }, { type: 'message', entity: 'b' }, { type: 'comment' }, { type: 'kreise' }, { type: 'postLike' }];
  backEnd.answers['GET /v2/profile/notifications'] = () => ({ body: { Boolean: true, Data: unread } });
  await dispatch(getNotificationsRequests());
  await dispatch(seenNotificationsRequests({ type: 'message', entityId: 'a' }));
  await dispatch(seenNotificationsRequests({ type: 'comment' }));
  await dispatch(seenNotificationsRequests({ type: 'kreise' }));
  expect(getState().notifications).toEqual({ post: [], event: [], request: [], comment: [], message: [{ type: 'message', entity: 'b' }] });
});

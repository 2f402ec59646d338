import type { UserProfile } from '@/api/UserProfile';
import { storage } from '@/platform/storage/storage';
import { getNotificationsRequests, seenNotificationsRequests } from '@/state/notifications/notifications';
import { sessionEnded } from '@/state/session/session';
import { store } from '@/state/store';
import { backEnd } from '../../../tests/backEnd';
import { declineRequestRequest, handleRequestRequest, sendRequestRequest } from '@/state/requests/requestsActions';
import { answered } from '@/state/actions/watch';
import { changeKreiseSettingsRequest, changeMentoringRequest, getOwnerProfileRequest, updateBasicDataRequest, updateUserNotificationsRequest, updateUserRequest, updateUserSuccess } from './usersActions';

jest.mock('@/platform/environment', () => ({
  environment: { ...jest.requireActual('@/platform/environment').environment, COOKIE_SERVICE: 'https://cookies.test' },
}));

const settle = () => jest.advanceTimersByTimeAsync(20);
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

test('each save lays its own part over what the last one has stored, also after a refusal and on another device', async () => {
  let stored: UserProfile = { ...anna, bio: 'alt' };
  const save = (fields: unknown) => {
    stored = { ...stored, ...(fields as UserProfile) };
    return { body: { Boolean: true, Data: stored } };
  };
  backEnd.answers['GET /v2/profile/me'] = () => ({ body: { Boolean: true, Data: stored } });
  backEnd.answers['PATCH /v2/profile/basic'] = async ({ body }) => (await settle(), save(body));
  backEnd.answers['POST /v4/profile/mailNotifications'] = () => ({ status: 400, body: { Boolean: false, Status: 'Nein.' } });
  backEnd.answers['POST /v4/profile'] = ({ body }) => save(body);
  await dispatch(answered(getOwnerProfileRequest('anna')));

  const basics = dispatch(answered(updateBasicDataRequest({ bio: 'neu' })));
  const refusal = dispatch(answered(updateUserNotificationsRequest({}))).catch((error: unknown) => error);
  const career = dispatch(answered(updateUserRequest({ beruf: [{ name: ' Planerin ' }] })));
  await dispatch(answered(updateUserRequest({ interessen: [] })));
  await Promise.all([basics, career]);

  expect(await refusal).toMatchObject({ message: 'Nein.' });
  expect(stored).toMatchObject({ bio: 'neu', beruf: [{ name: 'Planerin' }], interessen: [], password: '' });
  expect(getState().users.user).toEqual(stored);

  stored = { ...stored, wohnort: 'Kiel' };
  await dispatch(answered(updateUserRequest({ bio: 'neuer' })));
  expect(stored).toMatchObject({ bio: 'neuer', wohnort: 'Kiel' });
});

test('a save that the session did not outlast is never called done', async () => {
  backEnd.answers['PATCH /v2/profile/basic'] = () => new Promise(() => {});
  const onEnd = jest.fn();
  void dispatch(answered(updateBasicDataRequest({ bio: 'neu' }))).finally(onEnd);
  await settle();
  dispatch(sessionEnded());
  await settle();
  expect(onEnd).not.toHaveBeenCalled();
  backEnd.answers['PATCH /v2/profile/basic'] = () => ({ body: { Boolean: true, Data: anna } });
  await dispatch(answered(updateBasicDataRequest({ bio: 'neu' }))); // the next session's are
});

test('an answer to an older question doesn\'t replace what was saved meanwhile', async () => {
  let stored: UserProfile = { ...anna, bio: 'alt' };
  backEnd.answers['GET /v2/profile/me'] = async () => {
    const asked = stored;
    await settle();
    return { body: { Boolean: true, Data: asked } };
  };
  backEnd.answers['POST /v4/profile'] = ({ body }) => ({ body: { Boolean: true, Data: (stored = body as UserProfile) } });
  const reload = dispatch(answered(getOwnerProfileRequest('anna')));
  await dispatch(answered(updateUserRequest({ bio: 'neu' })));
  await reload;
  expect(getState().users.user?.bio).toBe('neu');
});

test('a mentoring profile and its PDF are stored without undoing each other, whatever load was on its way', async () => {
  const profile = { isMentor: true, mentoringRegions: ['Nord'], topics: [], departments: [], mentoringActive: true, mentorPdf: 'neu.pdf', mentoringPolicyAccepted: true };
  let stored: UserProfile = { ...anna, mentorPdf: 'alt.pdf' };
  backEnd.answers['GET /v2/profile/me'] = async () => {
    const asked = stored;
    await settle();
    return { body: { Boolean: true, Data: asked } };
  };
  backEnd.answers['PUT /mentoring/profile'] = ({ body }) => ({ body: { Boolean: true, Data: (stored = { ...stored, ...(body as UserProfile) }) } });
  const reload = dispatch(answered(getOwnerProfileRequest('anna')));
  const { mentorPdf, ...choices } = profile;
  const save = dispatch(answered(changeMentoringRequest('mentoringUpdateProfile', choices)));
  await dispatch(answered(changeMentoringRequest('mentoringUpdateProfile', { mentorPdf })));
  await Promise.all([save, reload]);
  expect(stored).toMatchObject(profile);
  expect(getState().users.user).toMatchObject(profile);
});

test('two choices about a circle stand side by side, whatever load was on its way', async () => {
  let chosen = {};
  dispatch(updateUserSuccess(anna));
  backEnd.answers['GET /v2/profile/me'] = async () => {
    const asked = { ...anna, kreiseSettings: { umbau: chosen } };
    await settle();
    return { body: { Boolean: true, Data: asked } };
  };
  backEnd.answers['PATCH /v2/profile/kreiseSettings'] = ({ body }) => {
    const { key, type } = body as { key: string; type: string };
    chosen = { ...chosen, [key]: type };
    return { body: { Boolean: true, Data: 'OK' } };
  };
  const shown = () => getState().users.user?.kreiseSettings?.umbau;
  await Promise.all([
    dispatch(answered(changeKreiseSettingsRequest('umbau', 'email', 'summary-day'))),
    dispatch(answered(changeKreiseSettingsRequest('umbau', 'newUser', 'push'))),
  ]);
  const both = { email: 'summary-day', newUser: 'push' };
  expect(shown()).toEqual(both);
  await settle();
  expect(shown()).toEqual(both);
});

test('the own record follows the contact requests, also when it can\'t be loaded anew', async () => {
  dispatch(updateUserSuccess({ ...anna, contact_list: ['bert'] }));
  backEnd.answers['GET /v2/profile/me'] = () => ({ status: 500 });
  for (const id of ['cem', 'luna']) await dispatch(answered(sendRequestRequest(id, 'Hallo', 'Gesendet')));
  await dispatch(answered(declineRequestRequest('cem')));
  await dispatch(answered(handleRequestRequest('add', 'bo')));
  await dispatch(answered(handleRequestRequest('decline', 'gabi')));
  expect(getState().users.user).toMatchObject({ sent_contact_request: [{ id: 'luna' }], contact_list: ['bert', 'bo'] });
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

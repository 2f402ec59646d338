import { AppState } from 'react-native';
import { backEnd } from '../../../tests/backEnd';
import { device } from '@/platform/device/device';
import { storage } from '@/platform/storage/storage';
import { getNotificationsRequests } from '@/state/notifications/notifications';
import { isOfOpenDialog } from '@/state/notifications/dismissNotificationsForDialog';
import { hideResponse } from '@/state/response';
import { sessionEnded } from '@/state/session/session';
import { store } from '@/state/store';
import { clearUserSuccess, getOwnerProfileSuccess } from '@/state/users/usersActions';
import { answered } from '@/state/actions/watch';
import { selectDraft } from '@/state/drafts/writing';
import { selectChatUsers, selectChatUsersIsLoading, selectDialog, selectDialogIsLoading } from './chat';
import { getChatUsersRequest, getDialogRequest, sendMessageRequest, type ChatMessage } from './chatActions';

type Branch = Record<string, Record<string, Partial<ChatMessage>>>;

/** A database that tells its listeners of each change. */
const mockDatabase = {
  messages: {} as Record<string, Branch>,
  refuses: false,
  isSilent: false,
  isCutOff: false,
  listeners: new Map<string, { change: (value: unknown) => void; end: (reason: Error) => void }>(),
  at(path: string) {
    const [, owner = '', partner = '', key = ''] = path.split('/');
    const branch = mockDatabase.messages[owner];
    return structuredClone(key ? branch?.[partner]?.[key] : partner ? branch?.[partner] : branch);
  },
};
jest.mock('@/platform/network/realtime', () => {
  const answer = async (value?: unknown) => (mockDatabase.isSilent ? new Promise(() => {}) : value);
  return {
    signedInToRealtime: async () => 'anna-chat',
    signOutFirebase: async () => {},
    realtimeAnswers: async () => {
      if (mockDatabase.isCutOff) throw new Error('No network');
    },
    timeOfWriting: 'now',
    zeroAtFirst: 0,
    readAndKeep: async (path: string) => answer(mockDatabase.at(path) ?? {}),
    readRealtime: async (path: string) => answer(mockDatabase.at(path)),
    watchRealtime: (path: string, change: (value: unknown) => void, end: (reason: Error) => void) => {
      mockDatabase.listeners.set(path, { change, end });
      if (!mockDatabase.isSilent) change(mockDatabase.at(path) ?? {});
      return () => mockDatabase.listeners.delete(path);
    },
    writeRealtime: async (base: string, changes: Record<string, unknown>) => {
      if (mockDatabase.refuses) throw new Error('permission_denied');
      for (const [path, value] of Object.entries(changes)) {
        const [, owner = '', partner = '', key = '', field] = `${base}/${path}`.split('/');
        const dialog = ((mockDatabase.messages[owner] ??= {})[partner] ??= {});
        dialog[key] = field ? { ...dialog[key], [field]: value } : { ...(value as ChatMessage), time: Date.now() + 5000 };
      }
      for (const [path, { change }] of mockDatabase.listeners) change(mockDatabase.at(path) ?? {});
      return answer();
    },
  };
});

const { dispatch, getState } = store;
const settle = (milliseconds = 0) => jest.advanceTimersByTimeAsync(milliseconds);
const toBert = (attachments = {}, isDisabledLinkPreview = false) =>
  sendMessageRequest('bert-chat', 'Hallo', { uid: 'bert-chat', sender: 'anna', msg_content: 'Hallo' }, attachments, { isDisabledLinkPreview, bar: 'chat/bert' });
const anna = getOwnerProfileSuccess({ _id: 'anna', name: 'Anna', lastname: 'Weber' });
const hallos = (owner: string, partner: string) =>
  Object.values(mockDatabase.messages[owner]?.[partner] ?? {}).filter(({ msg }) => msg === 'Hallo');

/** The app ends and is opened again: the same member is still signed in. */
async function launchAgain() {
  dispatch(sessionEnded());
  await settle();
  mockDatabase.isSilent = false;
  dispatch(anna);
  dispatch(getChatUsersRequest(true));
  await settle();
}

beforeEach(() => {
  jest.setSystemTime(100_000);
  AppState.currentState = 'active';
  device.clockOffset = 5000;
  storage.set('firebaseID', 'anna-chat');
  dispatch(anna);
  Object.assign(mockDatabase, { refuses: false, isSilent: false, isCutOff: false });
  mockDatabase.messages = {
    'anna-chat': {
      'bert-chat': { b: { msg: 'neu', time: 3, type: 'receive', read: 0 }, a: { msg: 'alt', time: 2, type: 'send', read: -1 } },
      'gone-chat': { a: { msg: 'Tschüss', time: 1, type: 'receive', read: 0 } },
    },
  };
  backEnd.reset({
    'POST /v2/profileByuid': () => ({ body: { Boolean: true, Data: [{ _id: 'bert', firebaseID: 'bert-chat' }] } }),
    'POST /v2/message/notification': () => ({ body: { Boolean: true } }),
  });
});
afterEach(async () => {
  dispatch(sessionEnded());
  dispatch(hideResponse());
  storage.delete('unsentMessages');
  await settle();
});

test('lists partners by their newest message, and counts what members wrote who have left as read', async () => {
  const notices = ['gone', 'bert'].map((entity) => ({ type: 'message', entity }));
  backEnd.answers['GET /v2/profile/notifications'] = () => ({ body: { Boolean: true, Data: notices } });
  await dispatch(getNotificationsRequests());
  dispatch(getChatUsersRequest(true));
  await settle();
  expect(selectChatUsers(getState())).toMatchObject([{ _id: 'bert', lastMessage: { msg: 'neu' } }]);
  expect(mockDatabase.messages['anna-chat']).toMatchObject({ 'gone-chat': { a: { read: 1 } }, 'bert-chat': { b: { read: 0 } } });
  expect(backEnd.calls('PUT /notifications/message/seen')).toHaveLength(1);
});

test('only partners that are new are asked for, and all of them on a pull', async () => {
  const load = async (how?: 'pulled') => {
    dispatch(getChatUsersRequest(true, how));
    await settle();
  };
  await load();
  await load();
  mockDatabase.messages['anna-chat']!['cem-chat'] = { a: { msg: 'Hallo Anna', time: 4, type: 'receive', read: 0 } };
  await load();
  await load('pulled');
  const all = ['bert-chat', 'gone-chat', 'cem-chat'];
  expect(backEnd.calls('POST /v2/profileByuid').map(({ body }) => body)).toEqual([all.slice(0, 2), all.slice(2), all]);
});

test.each([
  ['he writes', { msg: 'Bin wieder da', time: 5, type: 'receive', read: 0 }],
  ['the member writes to him', { msg: 'Bist du wieder da?', time: 5, type: 'send', read: -1 }],
] as const)('a partner who was without a profile is listed as soon as he has one and %s', async (_case, message) => {
  dispatch(getChatUsersRequest(true));
  await settle();
  backEnd.answers['POST /v2/profileByuid'] = () => ({ body: { Boolean: true, Data: [{ _id: 'gone', firebaseID: 'gone-chat' }] } });
  mockDatabase.messages['anna-chat']!['gone-chat']!.b = message;
  dispatch(getChatUsersRequest(true));
  await settle();
  expect(selectChatUsers(getState())).toMatchObject([{ _id: 'bert' }, { _id: 'gone', lastMessage: message }]);
  expect(mockDatabase.messages['anna-chat']).toMatchObject({ 'gone-chat': { b: message } });
});

test('the notice of the first message of all stays, though it comes before the message', async () => {
  mockDatabase.messages = {};
  backEnd.answers['GET /v2/profile/notifications'] = () => ({ body: { Boolean: true, Data: [{ type: 'message', entity: 'bert' }] } });
  await dispatch(getNotificationsRequests());
  dispatch(getChatUsersRequest(true));
  await settle();
  expect(backEnd.calls('PUT /notifications/message/seen')).toEqual([]);
});

test('a list that the database never answers says so in the end', async () => {
  mockDatabase.isSilent = true;
  dispatch(getChatUsersRequest(true));
  await settle(30_000);
  expect(selectChatUsersIsLoading(getState())).toBe(false);
  expect(getState().chat.getChatUsersFailed?.reason).toMatch(/Internet/);
});

test('a dialog that the database never answers says so, and is asked for again', async () => {
  mockDatabase.isSilent = true;
  dispatch(getDialogRequest('bert-chat', 'open'));
  await settle(30_000);
  expect(getState().chat.getDialogFailed?.reason).toMatch(/Internet/);
  mockDatabase.isSilent = false;
  await settle(30_000);
  expect(selectDialog(getState())).toMatchObject({ isKnown: true, messages: { b: { read: 1 } } });
  expect(getState().chat.getDialogFailed).toBeUndefined();
});

test('a dialog without an own id gives no reason of ours', async () => {
  storage.delete('firebaseID');
  dispatch(getDialogRequest('bert-chat', 'open'));
  await settle();
  expect(getState().chat).toMatchObject({ getDialogIsLoading: false, getDialogFailed: { reason: undefined } });
});

test('an open dialog is live until it is closed, or the session ends', async () => {
  for (const end of [getDialogRequest('bert-chat', 'close'), sessionEnded()]) {
    dispatch(getDialogRequest('bert-chat', 'open'));
    await settle();
    expect(selectDialogIsLoading(getState())).toBe(false);
    expect(selectDialog(getState())).toMatchObject({ key: 'bert-chat', messages: { b: { read: 1 }, a: { read: -1 } } });
    dispatch(end);
    await settle();
    expect(mockDatabase.listeners.size).toBe(0);
  }
});

test('only a push from the partner in view is not shown', async () => {
  const pushFrom = (uid: string) => ({ type: 'message', params: JSON.stringify({ userID: 'x', uid }) });
  expect(isOfOpenDialog(getState(), pushFrom('bert-chat'))).toBe(false);
  dispatch(getDialogRequest('bert-chat', 'open'));
  expect(['bert-chat', 'cem-chat'].map((uid) => isOfOpenDialog(getState(), pushFrom(uid)))).toEqual([true, false]);
});

test('a dialog that the database ends is followed anew, without a word to the member', async () => {
  dispatch(getDialogRequest('bert-chat', 'open'));
  await settle();
  mockDatabase.listeners.get('messages/anna-chat/bert-chat')?.end(new Error('permission_denied'));
  mockDatabase.messages['anna-chat'] = { 'bert-chat': { c: { msg: 'inzwischen', time: 4, type: 'receive', read: 0 } } };
  await settle(2000);
  expect(selectDialog(getState()).messages).toMatchObject({ c: { msg: 'inzwischen', read: 1 } });
  expect(getState().response.showResponse).toBe(false);
});

test('a message that arrives while the app is in the background stays unread', async () => {
  AppState.currentState = 'background';
  dispatch(getDialogRequest('bert-chat', 'open'));
  await settle();
  expect(selectDialog(getState()).messages).toMatchObject({ b: { read: 0 } });
});

test('a message stands on both sides, or its sender hears why not', async () => {
  const sending = dispatch(answered(toBert({ images: [{ url: 'a.jpg', thumb: undefined }] })));
  await settle();
  await sending;
  const common = { msg: 'Hallo', time: 105_000, attachments: { images: [{ url: 'a.jpg' }] } };
  expect(hallos('anna-chat', 'bert-chat')).toEqual([{ ...common, type: 'send', read: -1 }]);
  expect(hallos('bert-chat', 'anna-chat')).toEqual([{ ...common, type: 'receive', read: 0 }]);

  mockDatabase.refuses = true;
  const refused = expect(dispatch(answered(toBert()))).rejects.toThrow('permission_denied');
  await settle();
  await refused;
  mockDatabase.refuses = false;
  storage.delete('firebaseID');
  await expect(dispatch(answered(toBert()))).rejects.toThrow();
  expect(storage.getString('unsentMessages')).toBeUndefined();
});

test('the receiver is told who writes, also when the own record comes after the message', async () => {
  dispatch(clearUserSuccess());
  dispatch(toBert({}, true));
  await settle();
  expect(hallos('bert-chat', 'anna-chat')).toMatchObject([{ isDisabledLinkPreview: true }]);
  dispatch(anna);
  await settle();
  expect(backEnd.calls('POST /v2/message/notification')).toMatchObject([{ body: { sender_name: 'Anna Weber', isDisabledLinkPreview: true } }]);
});

test('a message that was long on its way is new when it arrives, and before those written after it', async () => {
  mockDatabase.isCutOff = true;
  dispatch(toBert());
  await settle(62_000);
  mockDatabase.isCutOff = false;
  dispatch(sendMessageRequest('bert-chat', 'Bist du da?', { uid: 'bert-chat', sender: 'anna', msg_content: 'Bist du da?' }, {}, { bar: 'chat/bert' }));
  await settle(5000);
  const arrived = Object.values(mockDatabase.messages['bert-chat']?.['anna-chat'] ?? {});
  expect(arrived).toMatchObject([{ msg: 'Hallo', time: 170_000 }, { msg: 'Bist du da?', time: 170_000 }]);
});

test.each([
  ['never reached the database', () => (mockDatabase.messages = {}), 0],
  ['stands already, without an answer, and was read', () => hallos('bert-chat', 'anna-chat').forEach((copy) => (copy.read = 1)), 1],
])('a message that the app was closed over arrives once, when it %s', async (_case, meanwhile, read) => {
  mockDatabase.isSilent = true;
  dispatch(toBert());
  await settle();
  expect(getState().chat.unsent).toMatchObject([{ message: { msg: 'Hallo' } }]);
  meanwhile();

  storage.set('firebaseID', 'cem-chat');
  await launchAgain();
  expect(getState().chat.unsent).toEqual([]); // another member's

  storage.set('firebaseID', 'anna-chat');
  await launchAgain();
  await launchAgain();
  expect([hallos('anna-chat', 'bert-chat'), hallos('bert-chat', 'anna-chat')]).toMatchObject([[{ read: -1 }], [{ read }]]);
  expect(getState().chat.unsent).toEqual([]);
  expect(backEnd.calls('POST /v2/message/notification')).toHaveLength(1);
});

test('a message that is refused at a later launch is back in its bar', async () => {
  mockDatabase.isSilent = true;
  dispatch(toBert());
  await settle();
  Object.assign(mockDatabase, { messages: {}, refuses: true });
  await launchAgain();
  expect(selectDraft(getState(), 'chat/bert').text).toBe('Hallo');
  expect(getState()).toMatchObject({ chat: { unsent: [] }, response: { showResponse: true } });
});

test('a message that is refused because its member has just signed out waits for the next sign-in', async () => {
  dispatch(toBert());
  storage.delete('firebaseID');
  mockDatabase.refuses = true;
  await settle();
  expect(getState().response.showResponse).toBe(false);
  storage.set('firebaseID', 'anna-chat');
  mockDatabase.refuses = false;
  await launchAgain();
  expect(hallos('bert-chat', 'anna-chat')).toHaveLength(1);
});

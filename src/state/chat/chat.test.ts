import { AppState } from 'react-native';
import { backEnd } from '../../../tests/backEnd';
import { storage } from '@/platform/storage';
import { sessionEnded } from '@/state/session/session';
import { store } from '@/state/store';
import { answered } from '@/state/watch';
import { selectChatUsers, selectDialog, selectDialogIsLoading } from './chat';
import { getChatUsersRequest, getDialogRequest, sendMessageRequest, type ChatMessage } from './chatActions';

type Branch = Record<string, Record<string, Partial<ChatMessage>>>;

/** A database that tells its listeners of each change. */
const mockDatabase = {
  messages: {} as Record<string, Branch>,
  refuses: false,
  listeners: new Map<string, (value: unknown) => void>(),
  at(path: string) {
    const [, owner = '', partner] = path.split('/');
    const branch = mockDatabase.messages[owner];
    return structuredClone(partner ? branch?.[partner] : branch);
  },
};
jest.mock('@/platform/realtime', () => {
  let keys = 0;
  return {
    realtimeUser: async () => 'anna-chat',
    signOutFirebase: async () => {},
    realtimeNow: () => 5000,
    newRealtimeKey: () => `new${++keys}`,
    readRealtime: async (path: string) => mockDatabase.at(path),
    watchRealtime: (path: string, onChange: (value: unknown) => void) => {
      mockDatabase.listeners.set(path, onChange);
      onChange(mockDatabase.at(path));
      return () => mockDatabase.listeners.delete(path);
    },
    writeRealtime: async (base: string, changes: Record<string, unknown>) => {
      if (mockDatabase.refuses) throw new Error('permission_denied');
      for (const [path, value] of Object.entries(changes)) {
        const [, owner = '', partner = '', key = '', field] = `${base}/${path}`.split('/');
        const dialog = ((mockDatabase.messages[owner] ??= {})[partner] ??= {});
        dialog[key] = field ? { ...dialog[key], [field]: value } : (value as ChatMessage);
      }
      for (const [path, tell] of mockDatabase.listeners) tell(mockDatabase.at(path));
    },
  };
});

const { dispatch, getState } = store;
const settle = () => jest.advanceTimersByTimeAsync(0);
const toBert = (attachments = {}) => sendMessageRequest('bert-chat', 'Hallo', { uid: 'bert-chat', sender: 'anna', sender_name: 'Anna', msg_content: 'Hallo' }, attachments);

beforeEach(() => {
  jest.useFakeTimers();
  AppState.currentState = 'active';
  storage.set('firebaseID', 'anna-chat');
  mockDatabase.refuses = false;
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
  await settle();
  jest.useRealTimers();
});

test('lists partners by their newest message, and counts what members wrote who have left as read', async () => {
  dispatch(getChatUsersRequest(true));
  await settle();
  expect(selectChatUsers(getState())).toMatchObject([{ _id: 'bert', lastMessage: { msg: 'neu' } }]);
  expect(mockDatabase.messages['anna-chat']).toMatchObject({ 'gone-chat': { a: { read: 1 } }, 'bert-chat': { b: { read: 0 } } });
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

test('a message that arrives while the app is in the background stays unread', async () => {
  AppState.currentState = 'background';
  dispatch(getDialogRequest('bert-chat', 'open'));
  await settle();
  expect(selectDialog(getState()).messages).toMatchObject({ b: { read: 0 } });
});

test('a message stands on both sides, or its sender hears why not', async () => {
  await dispatch(answered(toBert({ images: [{ url: 'a.jpg', thumb: undefined }] })));
  const common = { msg: 'Hallo', time: 5000, attachments: { images: [{ url: 'a.jpg' }] } };
  expect(Object.values(mockDatabase.messages['anna-chat']?.['bert-chat'] ?? {})).toContainEqual({ ...common, type: 'send', read: -1 });
  expect(Object.values(mockDatabase.messages['bert-chat']?.['anna-chat'] ?? {})).toEqual([{ ...common, type: 'receive', read: 0 }]);

  mockDatabase.refuses = true;
  await expect(dispatch(answered(toBert()))).rejects.toThrow('permission_denied');
  mockDatabase.refuses = false;
  storage.delete('firebaseID');
  await expect(dispatch(answered(toBert()))).rejects.toThrow();
});

import { backEnd } from '../../tests/backEnd';
import { storage } from '@/platform/storage/storage';
import { launchLink } from '@/platform/device/links';
import { listenToPushes } from '@/platform/device/push';
import { store } from '@/state/store';
import './requestAnswers';
import { startUp } from './startUp';

jest.mock('@/platform/device/push', () => ({
  ...jest.requireActual('@/platform/device/push.web'),
  notificationsAreDecided: jest.fn(async () => {
    mockSteps.push('permission');
    return true;
  }),
  listenToPushes: jest.fn(() => mockSteps.push('pushes')),
}));
jest.mock('@/platform/device/links', () => ({ launchLink: jest.fn(async () => null) }));
jest.mock('@/platform/network/realtime', () => ({ realtimeUser: async () => undefined }));

const mockSteps: string[] = [];
const never = () => new Promise<never>(() => {});
const ofMember = [
  'GET /opt/allactive', 'GET /v2/profile/me', 'GET /v2/kreise/newsfeed-list', 'GET /v4/aws-info', 'GET /zorvel-names', 'GET /v2/post/news/pinned',
];

beforeEach(() => {
  mockSteps.length = 0;
  storage.delete('userID');
  backEnd.reset();
});

const answering = (answer: () => Promise<never> | object) =>
  backEnd.reset(Object.fromEntries([...ofMember, 'GET /config'].map((call) => [call, () => (mockSteps.push(call), answer())])));

test.each([
  ['a member', 'anna', ['permission', ...ofMember]],
  ['nobody', '', []],
])('with %s signed in, all that is needed is asked for before pushes are listened to', async (_who, userId, more) => {
  if (userId) storage.set('userID', userId);
  answering(() => ({}));
  void startUp();
  await jest.advanceTimersByTimeAsync(0);
  expect(mockSteps.pop()).toBe('pushes');
  expect(mockSteps.sort()).toEqual(['GET /config', ...more].sort());
});

test('a back end that accepts and never answers is asked for all at once, and waited for 5 seconds', async () => {
  storage.set('userID', 'anna');
  answering(never);
  const ended = jest.fn();
  void startUp().then(ended);
  await jest.advanceTimersByTimeAsync(4999);
  expect(mockSteps).toEqual(expect.arrayContaining(['GET /opt/allactive', 'GET /config']));
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(ended).toHaveBeenCalled();
  expect(listenToPushes).toHaveBeenCalled();
  expect(launchLink).toHaveBeenCalled();
});

test('of what the launch has asked for in vain, nobody is told 20 seconds later', async () => {
  storage.set('userID', 'anna');
  const lost = () => new Promise<never>((_resolve, reject) => setTimeout(reject, 20_000));
  const waitsForNone = ['GET /config', 'GET /mentoring/request', ...ofMember.filter((call) => call !== 'GET /v2/post/news/pinned')];
  backEnd.reset(Object.fromEntries(waitsForNone.map((call) => [call, lost])));
  void startUp();
  await jest.advanceTimersByTimeAsync(20_000);
  expect(store.getState().response.showResponse).toBe(false);
});

import { backEnd } from '../../tests/backEnd';
import { storage } from '@/platform/storage';
import { launchLink } from '@/platform/links';
import { listenToPushes } from '@/platform/push';
import './requestAnswers';
import { startUp } from './startUp';

jest.mock('@/platform/push', () => ({
  ...jest.requireActual('@/platform/push.web'),
  receivesPushes: true,
  notificationsAreDecided: jest.fn(async () => {
    mockSteps.push('permission');
    return true;
  }),
  listenToPushes: jest.fn(() => mockSteps.push('pushes')),
}));
jest.mock('@/platform/links', () => ({ launchLink: jest.fn(async () => null) }));
jest.mock('@/platform/realtime', () => ({ realtimeUser: async () => undefined }));

const mockSteps: string[] = [];
const never = () => new Promise<never>(() => {});
const ofMember = ['GET /v2/profile/me', 'GET /v2/kreise/newsfeed-list', 'GET /v4/aws-info', 'GET /zorvel-names'];
const steps = ['GET /opt/allactive', ...ofMember, 'GET /config'];

beforeEach(() => {
  jest.useFakeTimers();
  mockSteps.length = 0;
  storage.delete('userID');
  backEnd.reset();
});

const answering = (answer: () => Promise<never> | object) =>
  backEnd.reset(Object.fromEntries(steps.map((call) => [call, () => (mockSteps.push(call), answer())])));

test('runs step by step for a member', async () => {
  storage.set('userID', 'anna');
  answering(() => ({}));
  void startUp(async () => void mockSteps.push('version'));
  await jest.advanceTimersByTimeAsync(0);
  expect(mockSteps).toEqual(['GET /opt/allactive', 'permission', ...ofMember, 'GET /config', 'version', 'pushes']);
});

test('asks for nothing of a member while nobody is signed in', async () => {
  answering(() => ({}));
  void startUp(async () => void mockSteps.push('version'));
  await jest.advanceTimersByTimeAsync(0);
  expect(mockSteps).toEqual(['GET /config', 'version', 'pushes']);
});

test('gives a back end that accepts and never answers 20 seconds a step', async () => {
  storage.set('userID', 'anna');
  answering(never);
  const ended = jest.fn();
  void startUp(never).then(ended);
  await jest.advanceTimersByTimeAsync(99999);
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(ended).toHaveBeenCalled();
  expect(listenToPushes).toHaveBeenCalled();
  expect(launchLink).toHaveBeenCalled();
});

import { backEnd } from '../../../tests/backEnd';
import { storage } from '@/platform/storage/storage';
import { openRealtime, signInFirebase, signOutFirebase } from './realtimeSession';

/** A sign-in that takes long ends when the test says so. */
const mockAuth = { user: undefined as string | undefined, finishSlowSignIn: () => {} };
jest.mock('@/platform/network/realtime', () => ({
  signedInToRealtime: async () => mockAuth.user,
  signInWithCustomToken: async () => {
    await new Promise<void>((resolve) => (mockAuth.finishSlowSignIn = resolve));
    mockAuth.user = 'anna';
  },
  signInFirebase: async (email: string) => void (mockAuth.user = email),
  signOutFirebase: async () => void (mockAuth.user = undefined),
}));

const settle = () => jest.advanceTimersByTimeAsync(0);

test('the sign-in of a member who has left takes nobody else out of the database', async () => {
  backEnd.reset({ 'GET /v2/customtoken': () => ({ body: { Boolean: true, Data: 'token' } }) });
  storage.set('firebaseID', 'anna');
  const late = openRealtime('anna');
  await settle();
  storage.delete('firebaseID');
  const left = signOutFirebase();
  const next = signInFirebase('bert', 'secret');
  await settle();
  mockAuth.finishSlowSignIn();
  await Promise.all([late, left, next]);
  expect(mockAuth.user).toBe('bert');
});

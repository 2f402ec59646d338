import { getCustomFirebaseToken } from '@/api/account';
import { noConnection } from '@/api/ask';
import { isRecord } from '@/api/ResponseEnvelope';
import { newQueue } from '@/platform/newQueue';
import { storage } from '@/platform/storage/storage';

/** Loaded at the sign-in: it is large, and no screen needs it before. */
export const loadRealtime = () => import('@/platform/network/realtime');
export type Realtime = Awaited<ReturnType<typeof loadRealtime>>;

/** For sign-ins and sign-outs: a slow sign-in would replace the next member's. */
const queue = newQueue();

const explain = (error: unknown) => {
  throw isRecord(error) && error.code === 'auth/network-request-failed' ? noConnection() : error;
};

export async function signInFirebase(email: string, password: string) {
  const realtime = await loadRealtime().catch(() => Promise.reject(noConnection()));
  await queue(() => realtime.signInFirebase(email, password).catch(explain));
}

export async function signOutFirebase() {
  storage.set('realtimeLeft', 'true');
  await queue(async () => (await loadRealtime()).signOutFirebase());
  storage.delete('realtimeLeft');
}

/** Finishes a sign-out that a closed page or a lost network has interrupted. */
export async function finishSignOut() {
  if (storage.getString('realtimeLeft') && !storage.getString('token')) await signOutFirebase();
}

/** Opens the database, and signs in to it where a launch hasn't. */
export async function openRealtime(ownId: string) {
  const realtime = await loadRealtime().catch(() => Promise.reject(noConnection()));
  const isSignedIn = async () => (await realtime.signedInToRealtime()) === ownId;
  if (await isSignedIn()) return realtime;
  const { Data = '' } = await getCustomFirebaseToken();
  await queue(async () => {
    const isStillHere = storage.getString('firebaseID') === ownId;
    if (isStillHere && !(await isSignedIn())) await realtime.signInWithCustomToken(Data).catch(explain);
  });
  return realtime;
}

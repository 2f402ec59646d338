import { getCustomFirebaseToken } from '@/api/account';
import { noConnection } from '@/api/ask';
import { isRecord } from '@/api/ResponseEnvelope';
import { storage } from '@/platform/storage';

/** Heavy, and no screen needs it before somebody signs in. */
export const loadRealtime = () => import('@/platform/realtime');

export async function signInFirebase(email: string, password: string) {
  const { signInFirebase: signIn } = await loadRealtime().catch(() => Promise.reject(noConnection()));
  await signIn(email, password).catch((error: unknown) => {
    throw isRecord(error) && error.code === 'auth/network-request-failed' ? noConnection() : error;
  });
}

export async function signOutFirebase() {
  storage.set('realtimeLeft', 'true');
  await (await loadRealtime()).signOutFirebase();
  storage.delete('realtimeLeft');
}

/** The page may have been closed, or the network lost, in the midst of it. */
export async function finishSignOut() {
  if (storage.getString('realtimeLeft') && !storage.getString('token')) await signOutFirebase();
}

/** The database with the member signed in: after a launch that sign-in may be missing. */
export async function openRealtime(ownId: string) {
  const realtime = await loadRealtime().catch(() => Promise.reject(noConnection()));
  if ((await realtime.realtimeUser(1000)) === ownId) return realtime;
  const { Data = '' } = await getCustomFirebaseToken();
  const stillHere = () => storage.getString('firebaseID') === ownId;
  if (stillHere()) await realtime.signInWithCustomToken(Data);
  if (!stillHere()) await realtime.signOutFirebase();
  return realtime;
}

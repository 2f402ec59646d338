import { getCustomFirebaseToken } from '@/api/account';
import { noConnection } from '@/api/ask';
import { isRecord } from '@/api/ResponseEnvelope';
import { storage } from '@/platform/storage/storage';

/** Heavy, and no screen needs it before somebody signs in. */
export const loadRealtime = () => import('@/platform/network/realtime');

let turn: Promise<unknown> = Promise.resolve();

/** One after another: a sign-in that takes long would else take the place of the next member's. */
function afterLastChange<Result>(change: () => Promise<Result>) {
  const result = turn.then(change);
  turn = result.catch(() => {});
  return result;
}

const explain = (error: unknown) => {
  throw isRecord(error) && error.code === 'auth/network-request-failed' ? noConnection() : error;
};

export async function signInFirebase(email: string, password: string) {
  const realtime = await loadRealtime().catch(() => Promise.reject(noConnection()));
  await afterLastChange(() => realtime.signInFirebase(email, password).catch(explain));
}

export async function signOutFirebase() {
  storage.set('realtimeLeft', 'true');
  await afterLastChange(async () => (await loadRealtime()).signOutFirebase());
  storage.delete('realtimeLeft');
}

/** The page may have been closed, or the network lost, in the midst of it. */
export async function finishSignOut() {
  if (storage.getString('realtimeLeft') && !storage.getString('token')) await signOutFirebase();
}

/** The database with the member signed in: after a launch that sign-in may be missing. */
export async function openRealtime(ownId: string) {
  const realtime = await loadRealtime().catch(() => Promise.reject(noConnection()));
  const isSignedIn = async () => (await realtime.signedInToRealtime()) === ownId;
  if (await isSignedIn()) return realtime;
  const { Data = '' } = await getCustomFirebaseToken();
  await afterLastChange(async () => {
    const isStillHere = storage.getString('firebaseID') === ownId;
    if (isStillHere && !(await isSignedIn())) await realtime.signInWithCustomToken(Data).catch(explain);
  });
  return realtime;
}

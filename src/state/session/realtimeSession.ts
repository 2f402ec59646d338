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

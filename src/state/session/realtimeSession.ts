import { storage } from '@/platform/storage';

/** Heavy, and no screen needs it before somebody signs in. */
export const loadRealtime = () => import('@/platform/realtime');

export const signInFirebase = async (email: string, password: string) => (await loadRealtime()).signInFirebase(email, password);

export async function signOutFirebase() {
  storage.set('realtimeLeft', 'true');
  await (await loadRealtime()).signOutFirebase();
  storage.delete('realtimeLeft');
}

/** The page may have been closed, or the network lost, in the midst of it. */
export async function finishSignOut() {
  if (storage.getString('realtimeLeft') && !storage.getString('token')) await signOutFirebase();
}

/** Heavy, and no screen needs it before somebody signs in. */
export const loadRealtime = () => import('@/platform/realtime');

export const signInFirebase = async (email: string, password: string) => (await loadRealtime()).signInFirebase(email, password);

export const signOutFirebase = async () => (await loadRealtime()).signOutFirebase();

import { initializeApp } from 'firebase/app';
import { connectAuthEmulator, initializeAuth, onAuthStateChanged, signInWithCustomToken as signInWithToken, signInWithEmailAndPassword } from 'firebase/auth';
import { device } from './device';
import { environment } from './environment';
import { realtimePersistence } from './realtimePersistence';

// Heavy: loaded with the first sign-in or chat, never with the first screen.

const databaseURL = environment.FIREBASE_CONFIG_DATA_BASE_URL ?? '';
const ofAndroid = { apiKey: environment.FIREBASE_ANDROID_CONFIG_API_KEY, appId: environment.FIREBASE_ANDROID_CONFIG_APP_ID };
const ofApple = { apiKey: environment.IOS_CONFIG_API_KEY, appId: environment.IOS_CONFIG_APP_ID };
const { apiKey = 'none', appId } = device.system === 'ios' ? ofApple : ofAndroid;

/** The hosted realtime database with its own sign-in. */
const realtimeApp = initializeApp({
  apiKey,
  appId,
  databaseURL,
  projectId: environment.FIREBASE_CONFIG_PROJECT_ID,
  authDomain: environment.FIREBASE_CONFIG_AUTH_DOMAIN,
  storageBucket: environment.FIREBASE_CONFIG_STORAGE_BUCKET,
  messagingSenderId: environment.FIREBASE_CONFIG_MESSAGING_SENDER_ID,
});

const auth = initializeAuth(realtimeApp, { persistence: realtimePersistence });
// The hosted service speaks https only; a database on http brings its own sign-in along.
if (databaseURL.startsWith('http:')) connectAuthEmulator(auth, new URL(databaseURL).origin, { disableWarnings: true });

export const signInFirebase = async (email: string, password: string) => {
  await signInWithEmailAndPassword(auth, email, password);
};

export const signInWithCustomToken = async (token: string) => (await signInWithToken(auth, token)).user.uid;

export const signOutFirebase = () => auth.signOut();

/** The id of the member signed in, waiting up to so many milliseconds for a sign-in that is still on its way. */
export const realtimeUser = (patience: number) =>
  new Promise<string | undefined>((resolve) => {
    const finish = (uid?: string) => {
      clearTimeout(timer);
      stop();
      resolve(uid);
    };
    const timer = setTimeout(finish, patience);
    const stop = onAuthStateChanged(auth, (user) => user && finish(user.uid));
  });

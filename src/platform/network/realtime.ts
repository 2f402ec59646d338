import { initializeApp } from 'firebase/app';
import { connectAuthEmulator, initializeAuth, onAuthStateChanged, signInWithCustomToken as signInWithToken, signInWithEmailAndPassword } from 'firebase/auth';
import {
  forceWebSockets, get, getDatabase, goOffline, goOnline, increment, onChildAdded, onChildChanged, onChildRemoved, onValue, ref, serverTimestamp, update, type Database, type DataSnapshot,
} from 'firebase/database';
import { AppState } from 'react-native';
import { device } from '@/platform/device/device';
import { environment } from '@/platform/environment';
import { onNetworkState } from './network';
import { realtimePersistence } from './realtimePersistence';
import { withoutNulls } from './withoutNulls';

// Heavy: loaded with the first sign-in or chat, never with the first screen.

const databaseURL = environment.FIREBASE_CONFIG_DATA_BASE_URL;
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
// After one lost connection the library would go on by scripts of the database's host, for good. The page's policy refuses those.
forceWebSockets();

export const signInFirebase = async (email: string, password: string) => {
  await signInWithEmailAndPassword(auth, email, password);
};

export const signInWithCustomToken = async (token: string) => (await signInWithToken(auth, token)).user.uid;

export const signOutFirebase = () => auth.signOut();

/** The id of the member signed in now. */
export async function signedInToRealtime() {
  await auth.authStateReady();
  return auth.currentUser?.uid;
}

/** Waits up to so many milliseconds for a sign-in that is still running. */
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

let opened: Database | undefined;

/** The client tries again by itself, but in the end only every five minutes. */
function renew(database: Database) {
  goOffline(database);
  goOnline(database);
}

function followNetwork(database: Database) {
  let isConnected: boolean | null = true;
  onNetworkState((state) => {
    if (state.isConnected && isConnected === false) renew(database);
    isConnected = state.isConnected;
  });
}

/** A connection may have ended while another app was open. */
function followApp(database: Database) {
  let leftAt = Infinity;
  AppState.addEventListener('change', (state) => {
    if (state !== 'active') leftAt = Math.min(leftAt, Date.now());
    else {
      if (Date.now() - leftAt > 60_000) renew(database);
      leftAt = Infinity;
    }
  });
}

function open() {
  if (opened) return opened;
  const database = getDatabase(realtimeApp);
  onValue(ref(database, '.info/serverTimeOffset'), (offset) => (device.clockOffset = Number(offset.val())));
  // Of what is still read when the connection comes back, the library works out a checksum: an old phone stands still meanwhile.
  onValue(ref(database, '.info/connected'), (connected) => {
    if (!connected.val()) endKept();
  });
  followNetwork(database);
  followApp(database);
  return (opened = database);
}

/** Waits for a connection. Its first word tells the database's clock. */
export async function realtimeAnswers() {
  let stop = () => {};
  await new Promise<void>((resolve) => {
    stop = onValue(ref(open(), '.info/connected'), (connected) => connected.val() === true && resolve());
  });
  stop();
}

export const readRealtime = async (path: string) => withoutNulls((await get(ref(open(), path))).val());

type Entries = Record<string, unknown>;

/**
 * Tells at first and after every change that there is something new below a path, until the returned function is called. Among
 * thousands of entries only those are read that have changed: the others stay the same objects.
 */
function follow(path: string, onChange: (read: () => Entries) => void, onEnd: (reason: Error) => void) {
  const node = ref(open(), path);
  const entries: Entries = {};
  const changed = new Map<string | null, DataSnapshot>();
  const note = (entry: DataSnapshot) => void changed.set(entry.key, entry);
  const read = () => {
    for (const [key, entry] of changed) entries[key ?? ''] = withoutNulls(entry.val());
    changed.clear();
    return { ...entries };
  };
  const stops = [
    onChildAdded(node, note),
    onChildChanged(node, note),
    onChildRemoved(node, ({ key }) => {
      changed.delete(key);
      delete entries[key ?? ''];
    }),
    onValue(node, () => onChange(read), onEnd), // after those for the entries
  ];
  return () => stops.forEach((stop) => stop());
}

/** Tells what lies below a path, at first and after every change, until the returned function is called. */
export const watchRealtime = (path: string, onChange: (entries: Entries) => void, onEnd: (reason: Error) => void) =>
  follow(path, (read) => onChange(read()), onEnd);

/** The one path that stays open. */
let kept: { path: string; entries: Promise<() => Entries>; stop: () => void } | undefined;

/** Whoever still waits for it gets it. */
function endKept() {
  void kept?.entries.then(kept.stop, kept.stop);
  kept = undefined;
}
onAuthStateChanged(auth, endKept);

function keep(path: string) {
  endKept();
  let stop = () => {};
  const entries = new Promise<() => Entries>((resolve, reject) => {
    stop = follow(path, resolve, (reason) => {
      reject(reason);
      endKept();
    });
  });
  return (kept = { path, entries, stop });
}

/** Reads what lies below a path and stays open: from then on only what is new is sent, and reading it again takes no traffic. One path at a time. */
export async function readAndKeep(path: string) {
  const { entries } = kept?.path === path ? kept : keep(path);
  return (await entries)();
}

/** Writes all of the changes, or none. */
export const writeRealtime = (path: string, changes: Record<string, unknown>) => update(ref(open(), path), changes);

/** Stands for the time at which the database takes the change. */
export const timeOfWriting = serverTimestamp();

/** Stands for 0, but keeps another number: after a lost answer the same change arrives twice. */
export const zeroAtFirst = increment(0);

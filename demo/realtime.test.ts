/*
 * Runs the real Firebase client against a demo started for these tests, covering chat messages,
 * access rules and sign-in tokens. The client helper signs each member in through their own app,
 * so several members can be online at once. It needs the demo from beforeAll, and the apps it
 * collects are closed before the demo stops.
 */
import { deleteApp, initializeApp, type FirebaseApp } from 'firebase/app';
import { connectAuthEmulator, getAuth, signInWithCustomToken, signInWithEmailAndPassword, signOut } from 'firebase/auth';
import { get, getDatabase, goOffline, limitToLast, onValue, push, query, ref, serverTimestamp, update } from 'firebase/database';
import { startDemo } from './startDemo';

let demo: Awaited<ReturnType<typeof startDemo>>;
const apps: FirebaseApp[] = [];

// The client library warns of each refusal, and keeps a timer for its statistics that nothing ends.
jest.spyOn(console, 'warn').mockImplementation();
/**
 * Keeps the real function before it is mocked; calling setTimeout inside the mock would call the
 * mock again without end. An unref'd timer doesn't keep Node running.
 */
const { setTimeout: start } = globalThis;
jest.spyOn(globalThis, 'setTimeout').mockImplementation((act, delay) => start(act, delay).unref());

beforeAll(async () => {
  // Port 0 lets the system pick a free port, so the tests read demo.address instead of assuming
  // one.
  demo = await startDemo({ port: 0, page: { folder: __dirname } });
});
afterAll(async () => {
  for (const app of apps) {
    goOffline(getDatabase(app));
    await deleteApp(app);
  }
  await demo.stop();
});

async function client(member: string) {
  const app = initializeApp({ apiKey: 'demo', projectId: 'plemora', databaseURL: `${demo.address}/?ns=plemora` }, member);
  apps.push(app);
  const auth = getAuth(app);
  // Has to come before the first sign-in, or that request would go to the public service.
  connectAuthEmulator(auth, demo.address, { disableWarnings: true });
  await signInWithEmailAndPassword(auth, `${member}@example.org`, 'Demo-1234');
  return { auth, database: getDatabase(app), id: auth.currentUser?.uid ?? '' };
}

test('two members write to each other, and nobody else reads along', async () => {
  const [anna, cem, bert] = await Promise.all([client('anna'), client('cem'), client('bert')]);
  // 19 UTF-16 units repeated 3000 times plus one make 57001, or 72001 bytes in UTF-8, so lengths
  // counted in characters and in bytes differ.
  const long = `${'Hallo Übergröße 👋 '.repeat(3000)}!`;
  const arrived = new Promise((resolve) =>
    onValue(ref(cem.database, `messages/${cem.id}/${anna.id}`), (dialog) => dialog.size === 2 && resolve(dialog.val())));

  for (const msg of ['Erste', long]) {
    // Without a value, push only creates a key locally; the update then writes both copies under
    // it at once.
    const key = push(ref(anna.database, `messages/${anna.id}/${cem.id}`)).key;
    await update(ref(anna.database, 'messages'), {
      [`${anna.id}/${cem.id}/${key}`]: { msg, read: -1, time: serverTimestamp() },
      [`${cem.id}/${anna.id}/${key}`]: { msg, read: 0, time: serverTimestamp() },
    });
  }
  expect(Object.values((await arrived) as object)).toMatchObject([{ msg: 'Erste', read: 0 }, { msg: long, time: expect.any(Number) }]);
  const newest = await get(query(ref(cem.database, `messages/${cem.id}/${anna.id}`), limitToLast(1)));
  expect(Object.values(newest.val() as object)).toMatchObject([{ msg: long }]);
  expect((await get(ref(cem.database, `messages/${cem.id}/nobody`))).exists()).toBe(false);

  await expect(get(ref(bert.database, `messages/${anna.id}/${cem.id}`))).rejects.toThrow(/permission/i);
  await expect(update(ref(bert.database, `messages/${anna.id}`), { [`${cem.id}/x`]: 'forged' })).rejects.toThrow(/permission/i);

  // The third argument runs when the server cancels the listener, which the sign-out below brings
  // about.
  const cutOff = new Promise((resolve) => onValue(ref(cem.database, `messages/${cem.id}`), () => {}, resolve));
  await signOut(cem.auth);
  expect(String(await cutOff)).toMatch(/permission/i);
});

test('only a token that this back end issued signs in', async () => {
  const { auth } = await client('gabi');
  const forged = `${btoa('{"alg":"HS256"}')}.${btoa('{"uid":"rt-anna","purpose":"custom","exp":9999999999}')}.c2ln`;
  await expect(signInWithCustomToken(auth, forged.replaceAll('=', ''))).rejects.toThrow(/custom-token/);
});

import { expect, test } from './launch';

test('a phone gets pushes while its member is signed in, and none after', async ({ demo, launch }) => {
  // The app would mark as read what a member wrote who has left, and be refused when its own member leaves meanwhile.
  await demo.realtime.write('messages/rt-anna/rt-ausgetreten', null);
  const phone = launch();
  const signIn = async (account: string) => {
    await phone.waitFor('Passwort vergessen?');
    await phone.type('E-Mail-Adresse', `${account}@example.org`);
    await phone.type('Passwort', 'Demo-1234');
    phone.press('Login');
    await phone.waitFor('Neuigkeiten');
  };
  await signIn('anna');
  await expect.poll(() => demo.requests('/api/v2/device')).toMatchObject([{ method: 'POST', body: { uid: 'rt-anna', devicetoken: 'push-token' } }]);

  phone.press('Menü');
  phone.press('Ausloggen');
  await phone.waitFor('Passwort vergessen?');
  expect(await demo.requests('/api/v2/device/push-token')).toMatchObject([{ method: 'DELETE', status: 200 }]);
  await signIn('bert');
  await expect.poll(async () => (await demo.requests('/api/v2/device')).at(-1)).toMatchObject({ body: { uid: 'rt-bert', devicetoken: 'next-push-token' } });
});

for (const who of ['nobody', 'anna'] as const) {
  test(`the link that starts the app leads to its screen; signed in: ${who}`, async ({ demo, launch }) => {
    const phone = launch({
      stored: who === 'nobody' ? {} : await demo.session(who),
      link: 'plemora://change-password/abc?email=anna%40example.org',
    });
    await phone.waitFor('Geben Sie ein neues Passwort ein');
  });
}

test('the push that opened the ended app leads to its screen', async ({ demo, launch }) => {
  const phone = launch({ stored: await demo.session('anna'), push: { type: 'contact-request' } });
  await phone.waitForScreen('Bo Li');
});

test('a link leads to its screen also after somebody has gone back out of the app', async ({ demo, launch, platform }) => {
  test.skip(platform === 'ios', 'its apps have no way out');
  const phone = launch({ stored: await demo.session('anna'), link: 'plemora://requests' });
  await phone.waitForScreen('Garmisch-Partenkirchen');
  phone.openAnew('plemora://change-password/abc?email=anna%40example.org');
  await phone.waitForScreen('Geben Sie ein neues Passwort ein');
});

test('a link to strangers names their host before anything of theirs is shown', async ({ demo, launch }) => {
  const link = 'plemora://documents?redirect=https%3A%2F%2Fapp.test%40evil.example%2Flogin';
  const phone = launch({ stored: await demo.session('anna'), link });
  await phone.waitFor('evil.example');
});

test('what was being written is there when the system has ended the app meanwhile', async ({ demo, launch }) => {
  const [park, bar] = ['Der neue Stadtteilpark', 'Schreibe hier eine Nachricht'];
  const phone = launch({ stored: await demo.session('anna') });
  await phone.waitForScreen(park);
  await phone.type(bar, 'Aus dem Zug');
  const next = launch({ stored: phone.kept() });
  await next.waitForScreen(park);
  await next.waitForText(bar, 'Aus dem Zug');
});

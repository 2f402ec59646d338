import { test } from './launch';

test('signed out, the app opens on the sign-in screen', async ({ launch }) => {
  const phone = launch();
  await phone.waitFor('Wird geladen...');
  await phone.waitFor('Login');
});

import { expect, test } from './launch';

test('signed out, the app opens on the sign-in screen', async ({ launch }) => {
  const phone = launch();
  await phone.waitFor('Wird geladen...');
  expect(phone.modulesForStart, 'modules that the member waits for').toBeLessThan(800);
  await phone.waitFor('Login');
});

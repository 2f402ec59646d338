import { expect, test } from './launch';
import { routes } from './routes';

test('every route has its line in routes.ts', async ({ demo, launch }) => {
  const navigation = await launch({ stored: await demo.session('anna') }).navigation();
  expect(Object.keys(routes)).toEqual(expect.arrayContaining(navigation.getRootState().routeNames));
});

for (const [name, { params, shows, rule }] of Object.entries(routes)) {
  test(`"${name}" draws`, async ({ demo, launch }) => {
    if (rule) await demo.rule(rule);
    const phone = launch({ stored: await demo.session('anna') });
    const navigation = await phone.navigation();
    navigation.navigate(name, params);
    await phone.waitFor(shows);
  });
}

import { expect, test } from './launch';
import type { NavigatorState } from './Phone';
import { visits } from './routes';

interface Place {
  screen?: string;
  params?: Place;
}

const pathOf = (name: string, { screen, params }: Place = {}): string => (screen ? `${name}/${pathOf(screen, params)}` : name);
const paths = visits.map(({ opens: [name, params] }) => pathOf(name, params as Place | undefined));

/** The screens beside the open one, in each navigator around it. A navigator is covered by the screens inside. */
function namesAround({ index, routes, routeNames }: NavigatorState, path = ''): string[] {
  const open = routes[index];
  const inner = open?.state ? namesAround(open.state, `${path}${open.name}/`) : [];
  return [...routeNames.map((name) => path + name), ...inner];
}

visits.forEach(({ opens: [name, params], shows, rule }, place) => {
  test(`"${paths[place]}" draws`, async ({ demo, launch }) => {
    if (rule) await demo.rule(rule);
    const phone = launch({ stored: await demo.session('anna') });
    const navigation = await phone.navigation();
    navigation.navigate(name, params);
    await phone.waitForScreen(shows);
    const missing = namesAround(navigation.getRootState()).filter((screen) => !paths.some((path) => `${path}/`.startsWith(`${screen}/`)));
    expect(missing, 'screens without a line in routes.ts').toEqual([]);
  });
});

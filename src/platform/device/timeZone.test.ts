import { reloadAppAsync } from 'expo';
import { AppState, Linking, type AppStateStatus } from 'react-native';
import { inZone } from '../../../tests/inZone';

jest.mock('expo', () => ({ reloadAppAsync: jest.fn(async () => {}) }));
const mockStored = new Map<string, unknown>();
jest.mock('@/platform/storage/storage', () => ({
  storage: { getObject: (key: string) => mockStored.get(key), setObject: (key: string, value: unknown) => mockStored.set(key, value), delete: (key: string) => mockStored.delete(key) },
}));

/** Launched in this zone; each launch is one of its own. */
function launch(zone: string) {
  let change = (_state: AppStateStatus) => {};
  let follow = (_event: { url: string }) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, handler) => {
    change = handler;
    return { remove: () => {} } as ReturnType<typeof AppState.addEventListener>;
  });
  jest.spyOn(Linking, 'addEventListener').mockImplementation((_event, handler) => {
    follow = handler;
    return { remove: () => {} } as ReturnType<typeof Linking.addEventListener>;
  });
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('first link');
  let links!: typeof import('./links');
  inZone(zone, () => jest.isolateModules(() => {
    links = jest.requireActual<typeof import('./links')>('./links');
    links.onLink(() => {});
    jest.requireActual<typeof import('./timeZone')>('./timeZone').followTimeZone();
    change('active'); // as Android tells it
    jest.advanceTimersByTime(5000);
  }));
  const comeBack = (to: string, link?: string) => inZone(to, () => {
    change('background');
    if (link) follow({ url: link });
    change('active');
    jest.advanceTimersByTime(1000);
  });
  return { launchLink: links.launchLink, comeBack };
}

it('starts anew where the clocks show another time, and follows then what the member has come back by, no older link', async () => {
  const before = launch('Europe/Berlin');
  expect(await before.launchLink()).toBe('first link');
  before.comeBack('Europe/Paris', 'old link');
  expect(reloadAppAsync).not.toHaveBeenCalled();
  before.comeBack('Asia/Tokyo');
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);

  const after = launch('Asia/Tokyo');
  expect(await after.launchLink()).toBeUndefined();
  after.comeBack('Europe/Berlin', 'new link');
  expect(reloadAppAsync).toHaveBeenCalledTimes(2);

  const last = launch('Europe/Berlin');
  expect(await last.launchLink()).toBe('new link');
  last.comeBack('Europe/Berlin');
  expect(await last.launchLink()).toBe('first link');
  expect(await launch('Europe/Berlin').launchLink()).toBe('first link');
  expect(reloadAppAsync).toHaveBeenCalledTimes(2);
});

import { reloadAppAsync } from 'expo';
import { AppState, type AppStateStatus } from 'react-native';
import { inZone } from '../../../tests/inZone';

jest.mock('expo', () => ({ reloadAppAsync: jest.fn(async () => {}) }));
const mockStored = new Map<string, string>();
jest.mock('@/platform/storage/storage', () => ({
  storage: { getString: (key: string) => mockStored.get(key), set: (key: string, text: string) => mockStored.set(key, text), delete: (key: string) => mockStored.delete(key) },
}));

/** Launched in this zone; each launch is one of its own. */
function launch(zone: string) {
  let change = (_state: AppStateStatus) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, handler) => {
    change = handler;
    return { remove: () => {} };
  });
  let app!: typeof import('./timeZone');
  inZone(zone, () => jest.isolateModules(() => {
    app = jest.requireActual<typeof import('./timeZone')>('./timeZone');
    app.followTimeZone();
    jest.advanceTimersByTime(5000);
  }));
  return { hasRestarted: app.hasRestarted, comeBack: (state: AppStateStatus, to: string) => inZone(to, () => change(state)) };
}

it('starts anew where the clocks show another time, and follows no old link then', () => {
  const before = launch('Europe/Berlin');
  before.comeBack('active', 'Europe/Paris');
  before.comeBack('background', 'Asia/Tokyo');
  expect(reloadAppAsync).not.toHaveBeenCalled();
  before.comeBack('active', 'Asia/Tokyo');
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);

  const after = launch('Asia/Tokyo');
  expect(after.hasRestarted()).toBe(true);
  after.comeBack('active', 'Asia/Tokyo');
  expect(after.hasRestarted()).toBe(false);
  expect(launch('Asia/Tokyo').hasRestarted()).toBe(false);
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);
});

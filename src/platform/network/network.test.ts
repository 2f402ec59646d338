import { addEventListener } from '@react-native-community/netinfo';
import { device } from '@/platform/device/device';
import { onNetworkState, type NetworkState } from './network';

const ask = jest.spyOn(globalThis, 'fetch');
const [[hear]] = jest.mocked(addEventListener).mock.calls as unknown as [[(state: { type: string; isInternetReachable: boolean }) => void]];
const pass = (milliseconds = 0) => jest.advanceTimersByTimeAsync(milliseconds);

const reachable: (boolean | null)[] = [];
onNetworkState(({ isInternetReachable }) => reachable.push(isInternetReachable));
const isReachable = () => reachable.at(-1);

beforeEach(() => {
  jest.replaceProperty(device, 'system', 'android');
});

test("where Android doesn't know of any internet, the association's back end is asked", async () => {
  ask.mockResolvedValue(new Response(null, { status: 404 }));
  hear({ type: 'wifi', isInternetReachable: false }); // a company's network without a way to Google
  await pass();
  expect(isReachable()).toBe(true);
  expect(reachable).not.toContain(false);

  ask.mockRejectedValueOnce(new Error('The connection was lost'));
  await pass(60_000);
  expect(isReachable()).toBe(true);

  ask.mockRejectedValue(new Error('Nobody there'));
  await pass(60_000);
  expect(isReachable()).toBe(false);
  ask.mockResolvedValue(new Response());
  await pass(5_000);
  expect(isReachable()).toBe(true);

  ask.mockImplementation((_address, request) => new Promise((_resolve, reject) => request?.signal?.addEventListener('abort', reject)));
  await pass(60_000);
  expect(isReachable()).toBe(true); // it still has time
  await pass(45_000);
  expect(isReachable()).toBe(false);
});

test('a phone that still knows of no network is corrected by the back end', async () => {
  ask.mockRejectedValue(new Error('Nobody there'));
  hear({ type: 'none', isInternetReachable: false });
  expect(isReachable()).toBe(false);
  await pass(5_000);
  expect(isReachable()).toBe(false);
  ask.mockResolvedValue(new Response());
  await pass(5_000);
  const states: NetworkState[] = [];
  onNetworkState((state) => states.push(state));
  expect(states).toEqual([{ isConnected: true, isInternetReachable: true }]);
});

test.each([
  ['Android knows that there is internet', 'android', { type: 'wifi', isInternetReachable: true }, true],
  ['an iPhone has a network', 'ios', { type: 'wifi', isInternetReachable: false }, true], // it never says yes
] as const)("where %s, nobody is asked, and a back end that is down isn't taken for a lost connection", async (_place, system, report, expected) => {
  jest.replaceProperty(device, 'system', system);
  hear(report);
  ask.mockClear();
  await pass(600_000);
  expect(isReachable()).toBe(expected);
  expect(ask).not.toHaveBeenCalled();
});

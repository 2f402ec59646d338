import { addEventListener } from '@react-native-community/netinfo';
import { onNetworkState } from './network';

const ask = jest.spyOn(globalThis, 'fetch');
const [[hear]] = jest.mocked(addEventListener).mock.calls as unknown as [[(state: { type: string; isInternetReachable: boolean }) => void]];
const pass = (milliseconds = 0) => jest.advanceTimersByTimeAsync(milliseconds);

const reachable: (boolean | null)[] = [];
onNetworkState(({ isInternetReachable }) => reachable.push(isInternetReachable));
const isReachable = () => reachable.at(-1);

test("where the system doesn't know of any internet, the association's back end is asked", async () => {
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

test("a back end that is down isn't the connection's fault", async () => {
  ask.mockImplementation(async (address) => (String(address).includes('apple.com') ? new Response() : Promise.reject(new Error('Nobody there'))));
  await pass(60_000);
  expect(isReachable()).toBe(true);
});

test('where the system knows that there is internet, nobody is asked', async () => {
  hear({ type: 'wifi', isInternetReachable: true });
  ask.mockClear();
  await pass(600_000);
  expect(isReachable()).toBe(true);
  expect(ask).not.toHaveBeenCalled();
});

test('without a network nobody is asked', async () => {
  hear({ type: 'none', isInternetReachable: false });
  ask.mockClear();
  await pass(600_000);
  expect(isReachable()).toBe(false);
  expect(ask).not.toHaveBeenCalled();
});

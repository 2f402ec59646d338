import { addEventListener } from '@react-native-community/netinfo';
import { onNetworkState } from './network';

const ask = jest.spyOn(globalThis, 'fetch');
const [[hear]] = jest.mocked(addEventListener).mock.calls as unknown as [[(state: { type: string; isInternetReachable: boolean }) => void]];
const pass = (milliseconds = 0) => jest.advanceTimersByTimeAsync(milliseconds);

const reachable: (boolean | null)[] = [];
onNetworkState(({ isInternetReachable }) => reachable.push(isInternetReachable));
const isReachable = () => reachable.at(-1);

test("the association's back end says whether there is internet, not what the system thinks", async () => {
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
  await pass(30_000);
  expect(isReachable()).toBe(false);
});

test('without a network nobody is asked', async () => {
  hear({ type: 'none', isInternetReachable: false });
  ask.mockClear();
  await pass(600_000);
  expect(isReachable()).toBe(false);
  expect(ask).not.toHaveBeenCalled();
});

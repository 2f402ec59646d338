import { addEventListener, configure } from '@react-native-community/netinfo';
import { getConfig } from '@/platform/config';
import { device } from '@/platform/device/device';

/** Each value is null until it is known. */
export interface NetworkState {
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
}

type Handler = (state: NetworkState) => void;

const handlers = new Set<Handler>();
let state: NetworkState = { isConnected: null, isInternetReachable: null };

function tell(change: Partial<NetworkState>) {
  state = { ...state, ...change };
  handlers.forEach((handler) => handler(state));
}

/** Any answer counts. The number keeps one from the device's cache away. */
async function answers(address = '') {
  const request = new AbortController();
  const timer = setTimeout(() => request.abort(), 15_000);
  try {
    await fetch(`${address}?${Date.now()}`, { method: 'HEAD', signal: request.signal });
    return true;
  } catch {
    return false;
  } finally {
    clearTimeout(timer);
  }
}

/** Apple's page for those who want to know whether they are online. */
const ofApple = 'https://www.apple.com/library/test/success.html';

/** Where the association's back end is down, the member's connection isn't to blame. Android has its own opinion of that. */
async function somebodyAnswers() {
  const { API } = getConfig().config;
  return (await answers(API)) || (await answers(API)) || (device.system === 'ios' && answers(ofApple)); // the first one after a pause may meet a dead connection
}

/** Once a minute, and more often while nobody answers. */
function watch() {
  let isOver = false;
  let timer: ReturnType<typeof setTimeout>;
  const ask = async () => {
    const isInternetReachable = await somebodyAnswers();
    if (isOver) return;
    tell({ isInternetReachable });
    timer = setTimeout(ask, isInternetReachable ? 60_000 : 5_000);
  };
  void ask();
  return () => {
    isOver = true;
    clearTimeout(timer);
  };
}

let report = '';
let stopWatching = () => {};

// iOS doesn't know whether the internet can be reached. Android asks Google, which some networks don't let through although the
// association's back end answers: its yes counts, not its no.
configure({ reachabilityShouldRun: () => false });
addEventListener(({ type, isInternetReachable }) => {
  const isSure = isInternetReachable === true;
  if (`${type} ${isSure}` === report) return;
  report = `${type} ${isSure}`;
  stopWatching();
  if (type === 'none') return tell({ isConnected: false, isInternetReachable: false });
  tell(isSure ? { isConnected: true, isInternetReachable: true } : { isConnected: true });
  stopWatching = isSure ? () => {} : watch();
});

/** Tells the state at once, and then each change. */
export function onNetworkState(handler: Handler) {
  handlers.add(handler);
  handler(state);
  return () => {
    handlers.delete(handler);
  };
}

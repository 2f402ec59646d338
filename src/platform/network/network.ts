import { addEventListener, configure } from '@react-native-community/netinfo';
import { config } from '@/platform/config';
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

/** Any answer counts. The number in the address keeps the device's cache out. */
async function backEndAnswers() {
  const request = new AbortController();
  const timer = setTimeout(() => request.abort(), 15_000);
  try {
    await fetch(`${config.API}?${Date.now()}`, { method: 'HEAD', signal: request.signal });
    return true;
  } catch {
    return false;
  } finally {
    clearTimeout(timer);
  }
}

/** Once a minute, and more often while nobody answers. */
function askBackEnd() {
  let isOver = false;
  let timer: ReturnType<typeof setTimeout>;
  const ask = async () => {
    const isInternetReachable = (await backEndAnswers()) || (!isOver && (await backEndAnswers())); // the first one after a pause may meet a dead connection
    if (isOver) return;
    tell({ isInternetReachable, ...(isInternetReachable && { isConnected: true }) });
    timer = setTimeout(ask, isInternetReachable ? 60_000 : 5_000);
  };
  void ask();
  return () => {
    isOver = true;
    clearTimeout(timer);
  };
}

let stopAsking: (() => void) | undefined;

// Otherwise the package would ask Google from each iPhone.
configure({ reachabilityShouldRun: () => false });
addEventListener(({ type, isInternetReachable }) => {
  const isConnected = type !== 'none';
  // An iPhone uses no network without internet if it has another one. Android asks Google, which some networks don't let through
  // although the association's back end answers: its yes counts, its no has to be confirmed.
  const isUnsure = isConnected && device.system === 'android' && !isInternetReachable;
  tell(isUnsure ? { isConnected } : { isConnected, isInternetReachable: isConnected });
  stopAsking?.();
  stopAsking = isUnsure || !isConnected ? askBackEnd() : undefined; // phones may be late with the news that their network is back
});

/** Tells the state at once, and then each change. */
export function onNetworkState(handler: Handler) {
  handlers.add(handler);
  handler(state);
  return () => {
    handlers.delete(handler);
  };
}

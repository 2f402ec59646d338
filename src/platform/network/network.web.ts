import type { NetworkState } from './network';

export function onNetworkState(handler: (state: NetworkState) => void) {
  const report = () => handler({ isConnected: navigator.onLine, isInternetReachable: navigator.onLine });
  report();
  const ending = new AbortController();
  window.addEventListener('online', report, { signal: ending.signal });
  window.addEventListener('offline', report, { signal: ending.signal });
  return () => ending.abort();
}

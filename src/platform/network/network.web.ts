import type { NetworkState } from './network';

export function onNetworkState(handler: (state: NetworkState) => void) {
  const report = () => handler({ isConnected: navigator.onLine, isInternetReachable: navigator.onLine });
  report();
  window.addEventListener('online', report);
  window.addEventListener('offline', report);
  return () => {
    window.removeEventListener('online', report);
    window.removeEventListener('offline', report);
  };
}

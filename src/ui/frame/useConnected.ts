import { useEffect, useState } from 'react';
import { onNetworkState } from '@/platform/network/network';

/** Connected, unless the system says otherwise. */
export function useConnected() {
  const [connected, setConnected] = useState(true);
  useEffect(() => onNetworkState(({ isConnected }) => setConnected(isConnected !== false)), []);
  return connected;
}

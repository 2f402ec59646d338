import { useEffect, useState } from 'react';
import { onNetworkState } from '@/platform/network/network';

/** A state that the system doesn't know counts as connected. */
export function useConnected() {
  const [connected, setConnected] = useState(true);
  useEffect(() => onNetworkState(({ isConnected }) => setConnected(isConnected !== false)), []);
  return connected;
}

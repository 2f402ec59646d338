import { addEventListener } from '@react-native-community/netinfo';

/** Each value is null while the system doesn't know. */
export interface NetworkState {
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
}

export const onNetworkState = (handler: (state: NetworkState) => void) => addEventListener(handler);

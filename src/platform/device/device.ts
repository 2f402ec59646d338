import { Platform } from 'react-native';

export const device = {
  system: Platform.OS,
  version: String(Platform.Version),
  /** How many milliseconds the servers' clock is ahead of the device's, which may be wrong by hours. Known once the realtime database is open. */
  clockOffset: 0,
};

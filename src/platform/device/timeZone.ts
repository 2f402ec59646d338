import { reloadAppAsync } from 'expo';
import { AppState } from 'react-native';
import { storage } from '@/platform/storage/storage';
import { whenCalm } from './whenCalm';

const ownZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone;

function clocksDiffer(zones: string[]) {
  const now = new Date();
  return new Set(zones.map((timeZone) => now.toLocaleTimeString('en', { timeZone }))).size > 1;
}

let isRestarted = storage.getString('restarted') !== undefined;
storage.delete('restarted');

/** The app has started itself anew: the link or push that once opened it was followed then. */
export const hasRestarted = () => isRestarted;

/** The app's engine keeps the time zone that it was started in. After a journey all times would be those of the place left behind. */
export function followTimeZone() {
  let launchedIn: string | undefined;
  whenCalm(() => (launchedIn = ownZone()), 5000); // it takes a while to find out
  AppState.addEventListener('change', (state) => {
    isRestarted = false;
    if (state !== 'active' || !launchedIn || !clocksDiffer([launchedIn, ownZone()])) return;
    storage.set('restarted', 'true');
    void reloadAppAsync();
  });
}

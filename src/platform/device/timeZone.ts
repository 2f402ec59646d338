import { reloadAppAsync } from 'expo';
import { AppState } from 'react-native';
import { storage } from '@/platform/storage/storage';
import { whenCalm } from './whenCalm';

const ownZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone;

function clocksDiffer(zones: string[]) {
  const now = new Date();
  return new Set(zones.map((timeZone) => now.toLocaleTimeString('en', { timeZone }))).size > 1;
}

interface Way {
  link?: string | null;
  push?: Readonly<Record<string, unknown>>;
}

let way: Way = {};
let followedAgain = storage.getObject<Way>('restarted');
storage.delete('restarted');

export function noteWay(newest: Way) {
  way = newest;
}

/** After the app has restarted itself: the link or push that the member has just come back by. The one before has been followed already. */
export const wayBeforeRestart = () => followedAgain;

function restart() {
  storage.setObject('restarted', way);
  void reloadAppAsync();
}

/** Restarts the app after a journey. Its engine keeps the time zone of the start, so all times would be wrong. */
export function followTimeZone() {
  let launchedIn: string | undefined;
  whenCalm(() => (launchedIn = ownZone()), 5000); // it takes a while to read
  AppState.addEventListener('change', (state) => {
    if (state !== 'active') { // Android reports "active" at each launch
      followedAgain = undefined;
      return noteWay({});
    }
    if (!launchedIn || !clocksDiffer([launchedIn, ownZone()])) return;
    launchedIn = undefined;
    whenCalm(restart, 1000); // a tapped push is reported a moment later
  });
}

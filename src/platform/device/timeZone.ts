import { reloadAppAsync } from 'expo';
import { AppState } from 'react-native';
import { storage } from '@/platform/storage/storage';
import { whenCalm } from './whenCalm';

const ownZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone;

function clocksDiffer(zones: string[]) {
  const now = new Date();
  return new Set(zones.map((timeZone) => now.toLocaleTimeString('en', { timeZone }))).size > 1;
}

/** What has led the member to the app, if it was a link or a push. */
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

/** Once the app has started itself anew: what the member had just come back by. The link or push that opened it before was followed then. */
export const wayBeforeRestart = () => followedAgain;

function restart() {
  storage.setObject('restarted', way);
  void reloadAppAsync();
}

/** The app's engine keeps the time zone that it was started in. After a journey all times would be those of the place left behind. */
export function followTimeZone() {
  let launchedIn: string | undefined;
  whenCalm(() => (launchedIn = ownZone()), 5000); // it takes a while to find out
  AppState.addEventListener('change', (state) => {
    if (state !== 'active') { // Android tells each launch that it is
      followedAgain = undefined;
      return noteWay({});
    }
    if (!launchedIn || !clocksDiffer([launchedIn, ownZone()])) return;
    launchedIn = undefined;
    whenCalm(restart, 1000); // a push that was tapped is told of a moment later
  });
}

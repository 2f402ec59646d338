import { useEffect, useState, type ReactNode } from 'react';
import { AppState } from 'react-native';
import { config } from '@/platform/config';
import { device } from '@/platform/device/device';
import { onLink } from '@/platform/device/links';
import { followOtherTabs } from '@/platform/device/otherTabs';
import { setBadge } from '@/platform/device/push';
import { onNetworkState } from '@/platform/network/network';
import { storage } from '@/platform/storage/storage';
import { getMentoringRequests } from '@/state/mentoring/mentoring';
import { getNotificationsRequests } from '@/state/notifications/notifications';
import { keepDeviceRegistered } from '@/state/session/pushRegistration';
import { store } from '@/state/store';
import { renewOwnRecord } from '@/state/users/renewOwnRecord';
import { selectUser } from '@/state/users/users';
import { checkForUpdates } from './checkForUpdates';
import { Initialization } from './Initialization';
import { LoadingOverlay } from './LoadingOverlay';
import { linkHandler } from './openPlace';
import { ResponseModal } from './ResponseHandler';
import { openLaunchPlace, startUp } from './startUp';
import { prepareScreens } from './SwitchNavigator';
import { useBasics } from './useBasics';
import { useTermsOfUse } from './useTermsOfUse';

/** The number on the app's icon. It counts every kind, even those without a list. */
async function countUnread() {
  const answer = await store.dispatch(getNotificationsRequests());
  setBadge(getNotificationsRequests.fulfilled.match(answer) ? answer.payload.length : undefined);
}

function pollNotifications() {
  const timer = setInterval(countUnread, 5000);
  return () => clearInterval(timer);
}

function useReachability() {
  const [isReachable, setIsReachable] = useState(true);
  useEffect(() => onNetworkState(({ isInternetReachable }) => setIsReachable((last) => isInternetReachable ?? last)), []);
  return isReachable;
}

/** Begins before the first drawing. */
const launch = Promise.all([startUp(), prepareScreens()]);
/** The launch doesn't wait for it: some networks block the app's store. Whoever comes back without the update is told again. */
let lacksUpdate = checkForUpdates();
/** Phones keep an app open for weeks. Meanwhile the member may have been confirmed, let into a circle, or asked to be a mentor. */
AppState.addEventListener('change', async (state) => {
  if (state !== 'active') return;
  if (selectUser(store.getState())) {
    store.dispatch(renewOwnRecord());
    if (config.VUD_MENTORING || config.WUK_MENTORING) void store.dispatch(getMentoringRequests());
  }
  if (await lacksUpdate) lacksUpdate = checkForUpdates();
});

let hadWindow = false;

/**
 * Whoever goes back out of the app on Android ends its window alone. The next link opens another one, and tells nobody else. iOS may
 * take a window away too, but tells its next link, and here always the first.
 */
function openNextWindow() {
  if (hadWindow && device.system === 'android') openLaunchPlace();
  hadWindow = true;
}

/** Starts the app behind the start screen, and does what has to run all the time. */
export function AppInitializer({ children }: { children: ReactNode }) {
  const [isStarted, setIsStarted] = useState(false);
  const isReachable = useReachability();
  useTermsOfUse();
  useBasics(isStarted, isReachable);

  useEffect(() => {
    void launch.then(() => setIsStarted(true));
    keepDeviceRegistered();
    followOtherTabs();
    openNextWindow();
  }, []);
  useEffect(() => void (isStarted && ResponseModal.prepare()), [isStarted]);
  useEffect(pollNotifications, []);
  useEffect(() => onLink((link) => linkHandler(link, storage.getString('token'))), []);

  if (!isStarted) return <Initialization />;
  return (
    <>
      {children}
      <LoadingOverlay loading={!isReachable} />
    </>
  );
}

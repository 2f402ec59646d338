import { navigationIsReady } from '@/navigation/navigationService';
import { config } from '@/platform/config';
import { captureException, setCrashContext } from '@/platform/device/crash';
import { launchLink } from '@/platform/device/links';
import { listenToPushes } from '@/platform/device/push';
import { storage } from '@/platform/storage/storage';
import { getAppValues } from '@/state/common';
import { isOfOpenDialog } from '@/state/notifications/dismissNotificationsForDialog';
import { memberRequests } from '@/state/session/memberRequests';
import { finishSignOut } from '@/state/session/realtimeSession';
import { store } from '@/state/store';
import { handleNotificationType, linkHandler } from './openPlace';

/** Waits for a request, but not for long. A late answer is still used. */
function step<Result>(run: () => Result) {
  const patience = new Promise<void>((resolve) => setTimeout(resolve, 5000));
  return Promise.race([patience, Promise.resolve().then(run).catch(captureException)]);
}

/** Opens the place of the link that has opened the app. */
async function openPlace() {
  const link = await launchLink();
  await navigationIsReady();
  linkHandler(link, storage.getString('token'));
}

export const openLaunchPlace = () => void step(openPlace);

/** Loads the member's own data and the association's settings, all at once. */
async function load() {
  const userId = storage.getString('userID');
  if (userId) setCrashContext({ userId, appName: config.APP_NAME });
  const requests = [...(userId ? memberRequests : []), getAppValues({ quiet: true })];
  await Promise.all(requests.map((request) => step(() => store.dispatch(request))));
}

let loading: Promise<void> | undefined;
/** Also for a launch without a network or server, which has loaded nothing. */
export const loadOnce = () => (loading ??= load().finally(() => (loading = undefined)));

/** Runs once a launch, behind the start screen. */
export async function startUp() {
  await loadOnce();
  void step(() => listenToPushes(handleNotificationType, (data) => isOfOpenDialog(store.getState(), data)));
  openLaunchPlace();
  void step(finishSignOut);
}

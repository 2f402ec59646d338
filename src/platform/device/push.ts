import {
  deleteToken,
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  onTokenRefresh,
  type RemoteMessage,
} from '@react-native-firebase/messaging';
import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';
import { uncover } from '@/platform/frame/covers';
import { onNetworkState } from '@/platform/network/network';
import { storage } from '@/platform/storage/storage';
import { captureException } from './crash';
import { noteWay, wayBeforeRestart } from './timeZone';

/** What the back end says about a push; each value is a text. */
export type PushData = Readonly<Record<string, unknown>>;

const channelId = 'default';

/** Without the edition's project files the messaging service throws; the app works on without pushes. */
const quietly = (run: () => unknown) => {
  try {
    Promise.resolve(run()).catch(captureException);
  } catch (error) {
    captureException(error);
  }
};

/** Whether the member has answered. Android asks for the answer here, iOS in `askForNotifications`. */
export async function notificationsAreDecided() {
  if (Platform.OS !== 'ios') {
    await askForNotifications();
    return true;
  }
  return (await Notifications.getPermissionsAsync()).status !== 'undetermined';
}

export const askForNotifications = () => Notifications.requestPermissionsAsync();

let givingUp: Promise<unknown> = Promise.resolve();

/**
 * Pushes come for as long as the device has the token that they are sent to. The back end may never have heard of a sign-out, so
 * the next member gets another one. Without a network the old one waits for the next try.
 */
function giveUpToken() {
  const attempt = givingUp.then(async () => {
    if (!storage.getString('pushesLeft')) return;
    await deleteToken(getMessaging());
    storage.delete('pushesLeft');
  });
  givingUp = attempt.catch(() => {});
  return attempt;
}

export async function getDeviceToken() {
  await giveUpToken();
  return getToken(getMessaging());
}

export const onNewDeviceToken = (handler: (token: string) => void) => quietly(() => onTokenRefresh(getMessaging(), handler));

const showPush = ({ notification, data = {} }: RemoteMessage) =>
  Notifications.scheduleNotificationAsync({
    content: { body: notification?.body || notification?.title || '', data },
    trigger: Platform.OS === 'android' ? { channelId } : null,
  });

/** The system shows pushes only while the app is closed or behind another. */
const shownByTheSystem = ({ request: { trigger } }: Notifications.Notification) =>
  trigger !== null && 'type' in trigger && trigger.type === 'push';

/** Tells of the push whose tap has opened the app's window. */
export const findLaunchPush = (onTap: (data: PushData) => void) =>
  quietly(async () => {
    const message = await getInitialNotification(getMessaging());
    const before = wayBeforeRestart();
    const push = before ? before.push : message?.data;
    if (!push) return;
    noteWay({ push });
    onTap(push);
  });

/** Shows what arrives while the app is open, unless it's seen already. A tap on a notification goes to the handler. */
export function listenToPushes(onTap: (data: PushData) => void, isSeen: (data: PushData) => boolean) {
  const tap = async (data: PushData = {}) => {
    noteWay({ push: data });
    await uncover();
    onTap(data);
  };
  quietly(() =>
    Notifications.setNotificationChannelAsync(channelId, {
      name: 'Default Channel',
      importance: Notifications.AndroidImportance.HIGH,
      lockscreenVisibility: Notifications.AndroidNotificationVisibility.PUBLIC,
    }),
  );
  Notifications.setNotificationHandler({
    handleNotification: async (notification) => {
      const show = !shownByTheSystem(notification);
      return { shouldShowBanner: show, shouldShowList: show, shouldPlaySound: show, shouldSetBadge: false };
    },
  });
  const pressed = ({ notification }: Notifications.NotificationResponse) => {
    if (!shownByTheSystem(notification)) void tap(notification.request.content.data);
  };
  Notifications.addNotificationResponseReceivedListener(pressed);
  const launchedBy = Notifications.getLastNotificationResponse();
  if (launchedBy && !wayBeforeRestart()) pressed(launchedBy);
  quietly(() => onMessage(getMessaging(), async (message) => {
    if (!isSeen(message.data ?? {})) await showPush(message);
  }));
  quietly(() => onNotificationOpenedApp(getMessaging(), (message) => {
    void tap(message.data);
    findLaunchPush(() => {}); // Android would give it to the next window too
  }));
  onNetworkState(({ isInternetReachable }) => {
    if (isInternetReachable) giveUpToken().catch(() => {}); // the next try counts
  });
}

/**
 * Without a count, as in a tunnel, the icon shows none. On Android a 0 takes away all notifications of the app, also those that
 * nobody has read: there it is only told when it's known.
 */
export const setBadge = (count?: number) =>
  quietly(async () => {
    if (count !== undefined || Platform.OS === 'ios') await Notifications.setBadgeCountAsync(count ?? 0);
  });

/** iOS keeps what came with a push that it has shown itself elsewhere than what came with one of ours. */
const dataOf = ({ request: { content, trigger } }: Notifications.Notification): PushData =>
  (trigger && 'payload' in trigger ? trigger.payload : content.data) ?? {};

export const dismissNotifications = (matches: (data: PushData) => boolean) =>
  quietly(async () => {
    const shown = await Notifications.getPresentedNotificationsAsync();
    const dismissed = shown.filter((notification) => matches(dataOf(notification)));
    await Promise.all(dismissed.map(({ request }) => Notifications.dismissNotificationAsync(request.identifier)));
  });

/** Whoever has the device next sees neither the last member's messages nor their number, and gets none of those still to come. */
export function forgetNotifications() {
  dismissNotifications(() => true);
  setBadge(0);
  storage.set('pushesLeft', 'true');
  giveUpToken().catch(() => {});
}

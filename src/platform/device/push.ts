import {
  deleteToken,
  getMessaging,
  getToken,
  onMessage,
  onTokenRefresh,
  type RemoteMessage,
} from '@react-native-firebase/messaging';
import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';
import { uncover } from '@/platform/frame/covers';
import { onNetworkState } from '@/platform/network/network';
import { newQueue } from '@/platform/newQueue';
import { storage } from '@/platform/storage/storage';
import { captureException } from './crash';
import { noteWay, wayBeforeRestart } from './timeZone';

/** The data of a push, in which each value is a text. */
export type PushNotificationData = Readonly<Record<string, unknown>>;

const channelId = 'default';

/** Without the edition's project files the messaging service throws. The app works without pushes then. */
async function quietly(run: () => unknown) {
  try {
    await run();
  } catch (error) {
    captureException(error);
  }
}

/** Whether the member has answered. Android asks here, iOS in `askForNotifications`. */
export async function notificationsAreDecided() {
  if (Platform.OS !== 'ios') {
    await askForNotifications();
    return true;
  }
  return (await Notifications.getPermissionsAsync()).status !== 'undetermined';
}

export const askForNotifications = () => Notifications.requestPermissionsAsync();

const queue = newQueue();

/**
 * Pushes come for as long as the device has the token that they are sent to. The back end may never have heard of a sign-out, so
 * the next member gets another one. Without a network the old one waits for the next try.
 */
const giveUpToken = () =>
  queue(async () => {
    if (!storage.getString('pushesLeft')) return;
    await deleteToken(getMessaging());
    storage.delete('pushesLeft');
  });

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

/** The system shows pushes only while the app isn't open. */
const shownByTheSystem = ({ request: { trigger } }: Notifications.Notification) =>
  trigger !== null && 'type' in trigger && trigger.type === 'push';

/** iOS keeps the data of its own notifications elsewhere than that of ours. */
const dataOf = ({ request: { content, trigger } }: Notifications.Notification): PushNotificationData =>
  (trigger && 'payload' in trigger ? trigger.payload : content.data) ?? {};

/**
 * Shows what arrives while the app is open, unless it's seen already. A tap on a notification goes to the handler, also the one that
 * has launched the app.
 */
export function listenToPushes(onTap: (data: PushNotificationData) => void, isSeen: (data: PushNotificationData) => boolean) {
  const follow = async (push: PushNotificationData) => {
    noteWay({ push });
    await uncover();
    onTap(push);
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
  Notifications.addNotificationResponseReceivedListener(({ notification }) => void follow(dataOf(notification)));
  const launchedBy = Notifications.getLastNotificationResponse();
  const push = wayBeforeRestart()?.push ?? (launchedBy && dataOf(launchedBy.notification));
  if (push) void follow(push);
  quietly(() => onMessage(getMessaging(), async (message) => {
    if (!isSeen(message.data ?? {})) await showPush(message);
  }));
  onNetworkState(({ isInternetReachable }) => {
    if (isInternetReachable) giveUpToken().catch(() => {}); // the next sign-out tries again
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

export const dismissNotifications = (matches: (data: PushNotificationData) => boolean) =>
  quietly(async () => {
    const shown = await Notifications.getPresentedNotificationsAsync();
    const dismissed = shown.filter((notification) => matches(dataOf(notification)));
    await Promise.all(dismissed.map(({ request }) => Notifications.dismissNotificationAsync(request.identifier)));
  });

/** The next member must not see the last one's messages or their number, nor get any new ones. */
export function forgetNotifications() {
  dismissNotifications(() => true);
  setBadge(0);
  storage.set('pushesLeft', 'true');
  giveUpToken().catch(() => {});
}

import type { PushNotificationData } from './push';

// Pushes reach phones only.
export const notificationsAreDecided = async () => true;
export const askForNotifications = async () => {};
export const getDeviceToken = async () => '';
export const onNewDeviceToken = (_handler: (token: string) => void) => {};
export const listenToPushes = (_onTap: (data: PushNotificationData) => void, _isSeen: (data: PushNotificationData) => boolean) => {};
export const setBadge = (_count?: number) => {};
export const dismissNotifications = (_matches: (data: PushNotificationData) => boolean) => {};
export const forgetNotifications = () => {};

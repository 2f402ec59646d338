import { PUSH_TYPE, readPushValue } from '@/api/notifications';
import { dismissNotifications, type PushNotificationData } from '@/platform/device/push';
import type { RootState } from '@/state/store';

/** `uid` is the sender's id in the realtime database. */
const isMessageFrom = (uid: string, { type, params }: PushNotificationData) => type === PUSH_TYPE.MESSAGE && readPushValue<{ uid?: unknown }>(params)?.uid === uid;

export const dismissNotificationsForDialog = (uid: string) => dismissNotifications((data) => isMessageFrom(uid, data));

/** A push comes later than its message, which the member has read by then. */
export const isOfOpenDialog = ({ chat }: RootState, data: PushNotificationData) => chat.dialog.key !== undefined && isMessageFrom(chat.dialog.key, data);

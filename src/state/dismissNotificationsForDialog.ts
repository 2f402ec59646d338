import { PUSH_TYPE } from '@/api/notifications';
import { dismissNotifications, type PushData } from '@/platform/device/push';
import type { RootState } from './store';

function senderOf(params: unknown): unknown {
  try {
    return (JSON.parse(String(params)) as { uid?: unknown }).uid;
  } catch {
    return undefined;
  }
}

/** `uid` is the sender's id in the realtime database. */
const isMessageFrom = (uid: string, { type, params }: PushData) => type === PUSH_TYPE.MESSAGE && senderOf(params) === uid;

/** Whoever reads a dialog needs no more notice of its messages. */
export const dismissNotificationsForDialog = (uid: string) => dismissNotifications((data) => isMessageFrom(uid, data));

/** A push comes later than its message: the member has read that already. */
export const isOfOpenDialog = ({ chat }: RootState, data: PushData) => chat.dialog.key !== undefined && isMessageFrom(chat.dialog.key, data);

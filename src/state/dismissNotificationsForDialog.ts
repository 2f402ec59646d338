import { PUSH_TYPE } from '@/api/notifications';
import { dismissNotifications } from '@/platform/push';

function senderOf(params: unknown): unknown {
  try {
    return (JSON.parse(String(params)) as { uid?: unknown }).uid;
  } catch {
    return undefined;
  }
}

/** Whoever reads a dialog needs no more notice of its messages. `uid` is the sender's id in the realtime database. */
export const dismissNotificationsForDialog = (uid: string) =>
  dismissNotifications(({ type, params }) => type === PUSH_TYPE.MESSAGE && senderOf(params) === uid);

import type { AttachmentRecord } from './AttachmentRecord';
import { path } from './address';
import { client } from './client';
import { directRequest } from './directRequest';

export const PUSH_TYPE = {
  POST: 'new-post',
  EVENT: 'new-event',
  CONTACT_REQUEST: 'contact-request',
  MESSAGE: 'message',
  COMMENT: 'comment',
  POSTLIKE: 'postLike',
  KREISE: 'kreise',
} as const;

export type PushType = (typeof PUSH_TYPE)[keyof typeof PUSH_TYPE];

export interface UnreadNotification {
  type: PushType;
  /** The id of what it is about. For a message, that of its sender. */
  entity?: string;
}

export interface MessageNotification {
  /** The receiver's id in the realtime database. */
  uid: string;
  sender_name: string;
  sender: string;
  msg_content: string;
  isDisabledLinkPreview: boolean;
  attachments?: (AttachmentRecord & { type: 'document' | 'video' | 'image' })[];
}

/** Some values of a push are JSON. Unreadable ones are ignored. */
export function readPushValue<Value>(value: unknown): Value | null | undefined {
  try {
    return JSON.parse(String(value)) as Value;
  } catch {
    return undefined;
  }
}

export const getNotification = () => client.getList<UnreadNotification>('/v2/profile/notifications', { quiet: true });

export const seenNotification = (type: PushType, entityId?: string) =>
  client.put<unknown>(path`/notifications/${type}/seen`, undefined, { query: { entityId }, quiet: true });

export const sendMessageNotification = (notification: MessageNotification) =>
  directRequest('POST', '/v2/message/notification', { body: notification });

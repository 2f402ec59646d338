import type { AttachmentRecord } from '@/api/AttachmentRecord';
import type { MessageNotification } from '@/api/notifications';
import type { UserProfile } from '@/api/UserProfile';
import { classicAction, failureOf } from '@/state/actions/classicAction';

export type ChatAttachments = Partial<Record<'documents' | 'videos' | 'images', AttachmentRecord[]>>;

/** One member's copy of a message. */
export interface ChatMessage {
  msg?: string;
  time: number;
  /** The database keeps no empty lists. */
  attachments?: ChatAttachments;
  type: 'send' | 'receive';
  /** 0 is unread, 1 read. A sent copy starts with -1. */
  read: number;
  isDisabledLinkPreview?: boolean;
}

/** By their keys in the database. */
export type ChatMessages = Record<string, ChatMessage>;

/** Whom the member has written with. */
export interface ChatUser extends UserProfile {
  messages: ChatMessages;
  lastMessage: ChatMessage;
}

export interface Dialog {
  /** The partner's id in the realtime database. */
  key?: string;
  messages: ChatMessages;
  /** Missing while `messages` has only what was just written here. */
  isKnown?: boolean;
}

/** The rest is filled in when it goes out. */
type MessageNotice = Omit<MessageNotification, 'sender_name' | 'isDisabledLinkPreview'>;

interface MessageDetails {
  isDisabledLinkPreview?: boolean;
  /** The bar that it comes back to when it is refused: `chat/${partner._id}`. */
  bar: string;
}

/** What the database hasn't taken yet. */
export interface UnsentMessage extends Pick<MessageDetails, 'bar'> {
  ownerId: string;
  receiverId: string;
  /** The keys of both copies in the database, the same for each try. */
  key: string;
  receiversKey: string;
  message: Pick<ChatMessage, 'msg' | 'time' | 'attachments' | 'isDisabledLinkPreview'>;
  notification: MessageNotice;
}

/** A pull asks for the partners too that are known already. */
export const getChatUsersRequest = classicAction('GET_CHAT_USERS_REQUEST', (open: boolean, how?: 'pulled') => ({ open, how }));
export const getChatUsersSuccess = classicAction('GET_CHAT_USERS_SUCCESS', (users: ChatUser[], departed: Record<string, number> = {}) => ({ users, departed }));
export const getChatUsersFailure = failureOf('GET_CHAT_USERS_FAILURE');
export const clearChatUsers = classicAction('CLEAR_CHAT_USERS');

export const getDialogRequest = classicAction('GET_DIALOG_REQUEST', (dialogId: string, mode: 'open' | 'close') => ({ dialogId, mode }));
export const getDialogSuccess = classicAction('GET_DIALOG_SUCCESS', (dialog: Dialog) => ({ dialog }));
export const getDialogFailure = failureOf('GET_DIALOG_FAILURE');
export const clearDialog = classicAction('CLEAR_DIALOG');

export const sendMessageRequest = classicAction(
  'SEND_MESSAGE_REQUEST',
  (receiverId: string, message: string, notification: MessageNotice, attachments: ChatAttachments, rest: MessageDetails) => ({
    receiverId, message, notification, attachments, ...rest,
  }),
);
export const messageWaits = classicAction('MESSAGE_WAITS', (unsent: UnsentMessage) => ({ unsent }));
export const sendMessageSuccess = classicAction('SEND_MESSAGE_SUCCESS', (sent: UnsentMessage) => ({ sent }));
export const sendMessageFailure = failureOf('SEND_MESSAGE_FAILURE');
/** It was refused, or another tab has seen to it. */
export const messageWaitsNoMore = classicAction('MESSAGE_WAITS_NO_MORE', (key: string) => ({ key }));

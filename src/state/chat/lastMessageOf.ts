import type { ChatMessage, ChatMessages } from './chatActions';

export const lastMessageOf = (messages: ChatMessages) =>
  Object.values(messages).reduce<ChatMessage | undefined>((newest, message) => (newest && newest.time >= message.time ? newest : message), undefined);

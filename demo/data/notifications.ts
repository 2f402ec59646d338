import type { PushType } from '../../src/api/notifications';
import { newId } from './chance';

/** Something that a member has not seen yet. */
export interface Notification {
  _id: string;
  receiver: string;
  type: PushType;
  /** The id of what it is about; for a message its sender. */
  entity?: string;
}

export const newNotification = (fields: Partial<Notification>): Notification => ({
  _id: newId(),
  receiver: 'anna',
  type: 'new-post',
  ...fields,
});

export const seedNotifications = () =>
  [
    { type: 'new-post' as const, entity: 'hallo' },
    { type: 'new-post' as const, entity: 'galerie' },
    { type: 'comment' as const, entity: 'umfrage' },
    { type: 'new-event' as const, entity: 'stammtisch' },
    { type: 'contact-request' as const, entity: 'luna' },
    { type: 'message' as const, entity: 'bert' },
    { type: 'postLike' as const, entity: undefined },
  ].map(newNotification);

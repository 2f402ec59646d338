import { device } from '@/platform/device/device';
import { storage } from '@/platform/storage/storage';
import type { UnsentMessage } from './chatActions';

// Kept on the device until the database has answered: the app may end before. Each member finds the own ones again.

const all = () => storage.getObject<UnsentMessage[]>('unsentMessages') ?? [];

function keepOnly(messages: UnsentMessage[]) {
  if (messages.length > 0) storage.setObject('unsentMessages', messages);
  else storage.delete('unsentMessages');
}

export const unsentOf = (ownerId: string) => all().filter((message) => message.ownerId === ownerId);

export const isUnsent = ({ key }: UnsentMessage) => all().some((message) => message.key === key);

export const keepUnsent = (message: UnsentMessage) => keepOnly([...all(), message]);

export const forgetUnsent = (key: string) => keepOnly(all().filter((message) => message.key !== key));

/** A browser may be shared, which nobody can tell: who signs out there leaves nothing to read. */
export const outlivesSignOut = device.system !== 'web';

export const forgetUnsentIfShared = () => {
  if (!outlivesSignOut) storage.delete('unsentMessages');
};

export const forgetAllUnsentOf = (ownerId: string) => keepOnly(all().filter((message) => message.ownerId !== ownerId));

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

export const forgetAllUnsentOf = (ownerId: string) => keepOnly(all().filter((message) => message.ownerId !== ownerId));

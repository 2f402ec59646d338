import { device } from '@/platform/device/device';
import { storage } from '@/platform/storage/storage';
import type { UnsentMessage } from './chatActions';

// Messages stay on the device until the database has accepted them, since the app may be closed before. Each member finds his own.

const all = () => storage.getObject<UnsentMessage[]>('unsentMessages') ?? [];

function keepOnly(messages: UnsentMessage[]) {
  if (messages.length > 0) storage.setObject('unsentMessages', messages);
  else storage.delete('unsentMessages');
}

const isOwn = ({ ownerId }: UnsentMessage) => ownerId === storage.getString('firebaseID');
export const ownUnsent = () => all().filter(isOwn);

export const isUnsent = ({ key }: UnsentMessage) => all().some((message) => message.key === key);

export const keepUnsent = (message: UnsentMessage) => keepOnly([...all(), message]);

export const forgetUnsent = (key: string) => keepOnly(all().filter((message) => message.key !== key));

/** A browser may be shared: whoever signs out leaves no messages there. */
export const outlivesSignOut = device.system !== 'web';

export const forgetUnsentIfShared = () => {
  if (!outlivesSignOut) storage.delete('unsentMessages');
};

export const forgetOwnUnsent = () => keepOnly(all().filter((message) => !isOwn(message)));

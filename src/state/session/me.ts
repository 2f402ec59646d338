import { storage } from '@/platform/storage/storage';

/** People stand in a record by their id or with their own record. */
export const idOf = (who: string | { _id?: string } | undefined) => (typeof who === 'string' ? who : who?._id);

/** The id of whoever is signed in. */
export const ownId = () => storage.getString('userID') ?? '';
export const isMe = (who: Parameters<typeof idOf>[0]) => idOf(who) === ownId();

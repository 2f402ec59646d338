import { storage } from '@/platform/storage/storage';
import { getOwnerProfileRequest } from './usersActions';

/** After a change, or one that may have arrived without an answer. A failure shows no message. */
export const renewOwnRecord = () => getOwnerProfileRequest(storage.getString('userID') ?? '', true);

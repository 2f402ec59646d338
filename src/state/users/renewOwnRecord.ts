import { ownId } from '@/state/session/me';
import { getOwnerProfileRequest } from './usersActions';

/** After a change, or one that may have arrived without an answer. A failure shows no message. */
export const renewOwnRecord = () => getOwnerProfileRequest(ownId(), true);

import { ownId } from '@/state/session/me';
import { getOwnerProfileRequest } from './usersActions';

/** The one way to read the own record again, also after a change that may have arrived without an answer. A failure shows no message. */
export const renewOwnRecord = () => getOwnerProfileRequest(ownId(), true);

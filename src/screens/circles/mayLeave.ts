import type { KreisRecord } from '@/api/kreise';
import type { UserProfile } from '@/api/UserProfile';

/** Members of a unit can't leave its circle. */
export const mayLeave = ({ allowUnsubscribe, zorvelname }: KreisRecord, user: Pick<UserProfile, 'zorv'> | null) =>
  Boolean(allowUnsubscribe) && !(zorvelname && user?.zorv?.some((membership) => membership.zorvelname === zorvelname));

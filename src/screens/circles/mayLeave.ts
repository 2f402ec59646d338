import type { KreisRecord } from '@/api/kreise';
import type { UserProfile } from '@/api/UserProfile';

/** The circle of an own unit can't be left. */
export const mayLeave = ({ allowUnsubscribe, zorvelname }: KreisRecord, user: Pick<UserProfile, 'zorv'> | null) =>
  Boolean(allowUnsubscribe) && !(zorvelname && user?.zorv?.some((membership) => membership.zorvelname === zorvelname));

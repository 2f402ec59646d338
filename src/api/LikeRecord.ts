import type { ZorvMembership } from './UserProfile';

/** Who liked something: a member, or a guest from outside whom a member invited. */
export interface LikeRecord {
  _id?: string;
  name?: string;
  lastname?: string;
  photo?: string;
  wohnort?: string;
  /** The first is shown. */
  zorv?: Partial<ZorvMembership>[];
  email?: string;
  /** The member who invited the guest. */
  inviter?: string;
  date?: string;
}

/** Who likes a post or comment, as its record has it. */
export type Liker = string | { _id?: string };

export const likerId = (liker: Liker) => (typeof liker === 'string' ? liker : liker._id);

export interface LikePage {
  data: LikeRecord[];
  total: number;
}

import type { ZorvMembership } from './UserProfile';

/** A member who likes something, or an invited guest from outside. */
export interface LikeRecord {
  _id?: string;
  name?: string;
  lastname?: string;
  photo?: string;
  wohnort?: string;
  /** Only the first one is shown. */
  zorv?: Partial<ZorvMembership>[];
  email?: string;
  inviter?: string;
  date?: string;
}

export type Liker = string | { _id?: string };

export interface LikePage {
  data: LikeRecord[];
  total: number;
}

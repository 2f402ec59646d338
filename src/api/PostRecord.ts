import type { AttachmentRecord } from './AttachmentRecord';
import type { EventRecord } from './EventRecord';
import type { Liker } from './LikeRecord';
import type { UserProfile } from './UserProfile';

/** A member as other records name them. */
export type MemberLine = Pick<UserProfile, '_id' | 'name' | 'lastname' | 'photo'>;

/** Who voted: older votes hold the id alone, and nobody where the member has left. */
export interface Vote {
  user?: string | MemberLine;
  time?: string;
}

export interface PollOption {
  _id?: string;
  title?: string;
  voters?: Vote[];
  /** Only in a quiz. */
  correctAnswer?: boolean;
}

export interface PollQuestion {
  _id?: string;
  text?: string;
  type?: 'single' | 'multi' | 'freeText' | 'quiz';
  isAnonym?: boolean;
  options?: PollOption[];
}

/** An option of the older kind of poll, which no screen creates any more. */
export interface SurveyOption {
  _id: string;
  title?: string;
  voters?: Vote[];
}

/** A post of a feed. The back end leaves out whatever a post doesn't have. */
export interface PostRecord {
  _id: string;
  sender?: MemberLine;
  /** Plain text; HTML where the post came by e-mail; four parts with ";" between them where it announces an event. */
  content?: string;
  createdAt?: string;
  editedAt?: string;
  lastCommentedAt?: string;
  /** "news", or the id of the post's circle. */
  post_type?: string;
  /** The circle's id where `post_type` is missing. */
  kreise?: string;
  kreise_name?: string;
  pinToTop?: boolean;
  isEvent?: boolean;
  event?: EventRecord;
  isEmailPost?: boolean;
  isDisabledLinkPreview?: boolean;
  liked_users?: Liker[];
  commentsAndRepliesCount?: number;
  commentsCount?: number;
  comments?: unknown[];
  /** Only the first is shown. */
  questions?: PollQuestion[];
  survey?: SurveyOption[];
  surveyQuestion?: string;
  multiAnswer?: boolean;
  images?: AttachmentRecord[];
  videos?: AttachmentRecord[];
  documents?: AttachmentRecord[];
  showToGuests?: 'yes' | 'no' | 'ask';
  /** Set on a new post whose circle offers to repost it on social media. */
  socialPosting?: boolean;
}

export interface PostPage {
  post: PostRecord[];
  /** Of the kind asked for: the pinned posts, or the others. */
  total: number;
  page: number;
}

/** An ad between the posts of the feed. */
export interface AdRecord {
  _id: string;
  photo?: string;
  url?: string;
}

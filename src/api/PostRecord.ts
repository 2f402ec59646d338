import type { AttachmentRecord } from './AttachmentRecord';
import type { EventRecord } from './EventRecord';
import type { Liker } from './LikeRecord';
import type { UserProfile } from './UserProfile';

export type MemberLine = Pick<UserProfile, '_id' | 'name' | 'lastname' | 'photo'>;

/** Older votes hold the id alone, and nothing for a member who has left. */
export interface Vote {
  user?: string | MemberLine;
  time?: string;
}

export interface PollOption {
  _id?: string;
  title?: string;
  voters?: Vote[];
  correctAnswer?: boolean;
}

export interface PollQuestion {
  _id?: string;
  text?: string;
  type?: 'single' | 'multi' | 'freeText' | 'quiz';
  isAnonym?: boolean;
  options?: PollOption[];
}

/** An option of the older polls, which no screen creates any more. */
export interface SurveyOption {
  _id: string;
  title?: string;
  voters?: Vote[];
}

/** The back end leaves out empty fields. */
export interface PostRecord {
  _id: string;
  sender?: MemberLine;
  /** Plain text. A post from an e-mail is HTML, and one for an event has four parts with ";" between them. */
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
  /** Only the first one is shown. */
  questions?: PollQuestion[];
  survey?: SurveyOption[];
  surveyQuestion?: string;
  multiAnswer?: boolean;
  images?: AttachmentRecord[];
  videos?: AttachmentRecord[];
  documents?: AttachmentRecord[];
  showToGuests?: 'yes' | 'no' | 'ask';
  /** The circle offers to repost this new post on social media. */
  socialPosting?: boolean;
}

export interface PostPage {
  post: PostRecord[];
  /** The number of pinned posts or of the others, whichever were asked for. */
  total: number;
}

export interface AdRecord {
  _id: string;
  photo?: string;
  url?: string;
}

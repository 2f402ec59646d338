import type { AttachmentRecord } from './AttachmentRecord';
import type { Liker } from './LikeRecord';
import type { MemberLine, PollQuestion, SurveyOption } from './PostRecord';

/** The fields that comments on posts and on events share. The back end leaves out empty ones. */
export interface AnyComment {
  _id: string;
  /** Some answers hold the id alone. Missing for a member who has left. */
  commenter?: string | MemberLine;
  content?: string;
  time?: string;
  /** Ids under a post, members under an event. */
  liked_users?: Liker[];
  images?: AttachmentRecord[];
  videos?: AttachmentRecord[];
  documents?: AttachmentRecord[];
}

export interface CommentRecord extends AnyComment {
  replyCount?: number;
  commentableId?: string;
  /** Only the first is shown. */
  questions?: PollQuestion[];
  survey?: SurveyOption[];
  surveyQuestion?: string;
  multiAnswer?: boolean;
}

export interface ReplyRecord extends CommentRecord {
  commentedEntityId?: string;
}

export type EventCommentRecord = AnyComment;

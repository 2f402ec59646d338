import type { AttachmentRecord } from './AttachmentRecord';
import type { Liker } from './LikeRecord';
import type { MemberLine, PollQuestion, SurveyOption } from './PostRecord';

/** What comments on posts and events have in common. The back end leaves out whatever a comment doesn't have. */
export interface AnyComment {
  _id: string;
  /** Some answers hold the id alone; nobody where the member has left. */
  commenter?: string | MemberLine;
  content?: string;
  time?: string;
  /** Who likes it: ids under a post, members under an event. */
  liked_users?: Liker[];
  images?: AttachmentRecord[];
  videos?: AttachmentRecord[];
  documents?: AttachmentRecord[];
}

/** A comment on a post. */
export interface CommentRecord extends AnyComment {
  replyCount?: number;
  /** The post's id. */
  commentableId?: string;
  /** Only the first is shown. */
  questions?: PollQuestion[];
  survey?: SurveyOption[];
  surveyQuestion?: string;
  multiAnswer?: boolean;
}

export interface ReplyRecord extends CommentRecord {
  /** The id of the comment that it answers. */
  commentedEntityId?: string;
}

export type EventCommentRecord = AnyComment;

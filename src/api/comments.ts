import type { AttachmentRecord } from './AttachmentRecord';
import type { CommentRecord, EventCommentRecord, ReplyRecord } from './CommentRecord';
import { path } from './address';
import { client, patient } from './client';
import { unlessGone } from './gone';
import type { MemberLine, PollQuestion, Vote } from './PostRecord';
import type { SurveyResult } from './posts';

interface NewComment {
  commenter: string;
  content: string;
  images: AttachmentRecord[];
  videos: AttachmentRecord[];
  documents: AttachmentRecord[];
}

export interface CommentEntity extends NewComment {
  post_id: string;
  questions: PollQuestion[];
}

export interface ReplyEntity extends CommentEntity {
  commentedEntityId: string;
}

export type CommentNotificationType = 'organizers-only' | 'all';

export interface EventCommentEntity extends NewComment {
  event_id: string;
  /** The own id again. */
  me: string;
  notificationType: CommentNotificationType;
}

interface CommentPage<Comment> {
  data: Comment[];
  total: number;
}

/** Newest first. `total` doesn't count the replies. */
export const getComments = (postId: string, page: number, limit = 10) =>
  client.get<CommentPage<CommentRecord> & { commentsAndRepliesCount?: number }>(path`/v2/comments/${postId}/${page}/${limit}`);
export const getReplies = (commentId: string, page: number, limit = 10) =>
  client.get<CommentPage<ReplyRecord>>(path`/v2/comments/${commentId}/replies/${page}/${limit}`);
export const addComment = (comment: CommentEntity | ReplyEntity) => client.post<ReplyRecord>('/v2/post/comment', comment, patient);
/** With `postId`, administrators of its circle can delete the comments of others. */
export const deleteComment = (commentId: string, postId?: string) => client.delete<unknown>(path`/v2/post/comment/${commentId}`, { query: { postId } }).catch(unlessGone);
export const deleteReply = (commentId: string, postId: string) => client.delete<unknown>(path`/v2/post/${postId}/comment-reply/${commentId}`).catch(unlessGone);

export const getEventComments = (eventId: string, page: number, limit: number) =>
  client.get<CommentPage<EventCommentRecord>>(path`/events/${eventId}/comments/${page}/${limit}`);
export const addEventComment = (eventId: string, comment: EventCommentEntity) => client.post<EventCommentRecord>(path`/events/${eventId}/comment`, comment, patient);
export const deleteEventComment = (eventId: string, commentId: string) => client.delete<unknown>(path`/events/${eventId}/comment/${commentId}`).catch(unlessGone);

export const surveyCommentsAddVote = (commentId: string, optionId: string) =>
  client.post<SurveyResult>(path`/v2/post/comment/${commentId}/vote/${optionId}`);
export const surveyCommentsRemoveVote = (commentId: string, optionId: string) =>
  client.delete<SurveyResult>(path`/v2/post/comment/${commentId}/vote/${optionId}`);
export const surveyCommentsGetVotes = (commentId: string, optionId: string, page: number, limit = 5) =>
  client.getList<Vote>(path`/v2/post/comment/${commentId}/list-vote/${optionId}`, { query: { limit, page } });

/** Both return the whole comment. */
export const addVoteComments = (commentId: string, questionId: string, optionId: string) =>
  client.post<CommentRecord>(path`/v2/post/comment/${commentId}/vote-new/${questionId}/${optionId}`);
export const removeVoteComments = (commentId: string, optionId: string) =>
  client.delete<CommentRecord>(path`/v2/post/comment/${commentId}/vote-new/${optionId}`);
export const listVotesComments = (commentId: string, optionId: string) =>
  client.getList<MemberLine>(path`/v2/post/comment/${commentId}/list-vote-new/${optionId}`);

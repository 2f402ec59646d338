import { path } from './address';
import { directRequest } from './directRequest';
import type { CommentRecord, EventCommentRecord } from './CommentRecord';
import type { LikePage } from './LikeRecord';
import type { PostRecord } from './PostRecord';

export const getPostLikes = (postId: string, page: number, limit = 10) =>
  directRequest<LikePage>('GET', path`/v2/likes/post/${postId}/${page}/${limit}`);
export const getCommentsLikes = (commentId: string, page: number, limit = 10) =>
  directRequest<LikePage>('GET', path`/v2/likes/comment/${commentId}/${page}/${limit}`);
export const getEventCommentLikes = (commentId: string, page: number, limit: number) =>
  directRequest<LikePage>('GET', path`/events/comment/${commentId}/liked-users/${page}/${limit}`);

/** All of these return the changed post or comment. */
export const likePost = (liked_user: string, post_id: string) =>
  directRequest<PostRecord>('POST', '/v2/post/like', { body: { liked_user, post_id } });
export const unlikePost = (unliked_user: string, post_id: string) =>
  directRequest<PostRecord>('POST', '/v2/post/unlike', { body: { unliked_user, post_id } });
export const likeComment = (liked_user: string, comment_id: string) =>
  directRequest<CommentRecord>('POST', '/v2/post/comment/like', { body: { liked_user, comment_id } });
export const unlikeComment = (unliked_user: string, comment_id: string) =>
  directRequest<CommentRecord>('POST', '/v2/post/comment/unlike', { body: { unliked_user, comment_id } });
export const likeEventComment = (id: string, me: string, comment_id: string) =>
  directRequest<EventCommentRecord>('PUT', path`/events/${id}/comment/${comment_id}/add-like`, { body: { id, me, comment_id } });
export const unlikeEventComment = (id: string, me: string, comment_id: string) =>
  directRequest<EventCommentRecord>('PUT', path`/events/${id}/comment/${comment_id}/remove-like`, { body: { id, me, comment_id } });

import type { CommentRecord, EventCommentRecord } from '@/api/CommentRecord';
import type { LikePage } from '@/api/LikeRecord';
import type { PostRecord } from '@/api/PostRecord';
import { classicAction, failureOf } from '@/state/actions/classicAction';

const pageOfLikes = (postId: string, page: number, limit = 10) => ({ postId, page, limit });
const likes = ({ data, total }: LikePage, page: number) => ({ likes: data, total, page });

export const getPostLikesRequest = classicAction('GET_POST_LIKES_REQUEST', pageOfLikes);
export const getPostLikesSuccess = classicAction('GET_POST_LIKES_SUCCESS', likes);
export const getPostLikesFailure = failureOf('GET_POST_LIKES_FAILURE');
export const clearPostLikes = classicAction('CLEAR_POST_LIKES');

/** `postId` is the comment's id. */
export const getCommentsLikesRequest = classicAction('GET_COMMENTS_LIKES_REQUEST', pageOfLikes);
export const getCommentsLikesSuccess = classicAction('GET_COMMENTS_LIKES_SUCCESS', likes);
export const getCommentsLikesFailure = failureOf('GET_COMMENTS_LIKES_FAILURE');
export const clearCommentsLikes = classicAction('CLEAR_COMMENTS_LIKES');

/** `postId` is the comment's id. */
export const getEventCommentLikesRequest = classicAction('GET_EVENT_COMMENT_LIKES_REQUEST', pageOfLikes);
export const getEventCommentLikesSuccess = classicAction('GET_EVENT_COMMENT_LIKES_SUCCESS', likes);
export const getEventCommentLikesFailure = failureOf('GET_EVENT_COMMENT_LIKES_FAILURE');
export const clearEventCommentLikes = classicAction('CLEAR_EVENT_COMMENT_LIKES');

/** `liked_user` is the own id. */
const likeOfPost = (liked_user: string, post_id: string) => ({ liked_user, post_id });
const changedPost = (post: PostRecord) => ({ post });
const postNotLiked = (error: unknown, post_id: string) => ({ error, post_id });

export const likePostRequest = classicAction('LIKE_POST_REQUEST', likeOfPost);
export const likePostSuccess = classicAction('LIKE_POST_SUCCESS', changedPost);
export const likePostFailure = classicAction('LIKE_POST_FAILURE', postNotLiked);

export const unlikePostRequest = classicAction('UNLIKE_POST_REQUEST', likeOfPost);
export const unlikePostSuccess = classicAction('UNLIKE_POST_SUCCESS', changedPost);
export const unlikePostFailure = classicAction('UNLIKE_POST_FAILURE', postNotLiked);

const likeOfComment = (liked_user: string, comment_id: string) => ({ liked_user, comment_id });
const changedComment = (post: CommentRecord) => ({ post });
const commentNotLiked = (error: unknown, comment_id: string) => ({ error, comment_id });

export const likeCommentRequest = classicAction('LIKE_COMMENT_REQUEST', likeOfComment);
export const likeCommentSuccess = classicAction('LIKE_COMMENT_SUCCESS', changedComment);
export const likeCommentFailure = classicAction('LIKE_COMMENT_FAILURE', commentNotLiked);

export const unlikeCommentRequest = classicAction('UNLIKE_COMMENT_REQUEST', likeOfComment);
export const unlikeCommentSuccess = classicAction('UNLIKE_COMMENT_SUCCESS', changedComment);
export const unlikeCommentFailure = classicAction('UNLIKE_COMMENT_FAILURE', commentNotLiked);

const likeOfEventComment = (eventId: string, userId: string, commentId: string) => ({ eventId, userId, commentId });
const changedEventComment = (comment: EventCommentRecord) => ({ comment });

export const likeEventCommentRequest = classicAction('LIKE_EVENT_COMMENT_REQUEST', likeOfEventComment);
export const likeEventCommentSuccess = classicAction('LIKE_EVENT_COMMENT_SUCCESS', changedEventComment);
export const likeEventCommentFailure = classicAction('LIKE_EVENT_COMMENT_FAILURE', commentNotLiked);

export const unlikeEventCommentRequest = classicAction('UNLIKE_EVENT_COMMENT_REQUEST', likeOfEventComment);
export const unlikeEventCommentSuccess = classicAction('UNLIKE_EVENT_COMMENT_SUCCESS', changedEventComment);
export const unlikeEventCommentFailure = classicAction('UNLIKE_EVENT_COMMENT_FAILURE', commentNotLiked);

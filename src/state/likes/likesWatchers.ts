import type { Action } from '@reduxjs/toolkit';
import { call, put, race, take, type ForkEffect } from 'redux-saga/effects';
import { endpoints } from '@/api/endpoints';
import type { LikePage } from '@/api/LikeRecord';
import type { AcceptedAnswer, ResponseEnvelope } from '@/api/ResponseEnvelope';
import { inTurn } from '@/state/inTurn';
import { watch } from '@/state/watch';
import * as likes from './likesActions';

type AskForLikers = (id: string, page: number, limit: number) => Promise<ResponseEnvelope<LikePage>>;

/** A page of likers is of use only while their list is open. */
const likersWorker = (ask: AskForLikers, success: (likers: LikePage, page: number) => Action, closed: Action) =>
  function* ({ postId, page, limit }: { postId: string; page: number; limit: number }) {
    const { answer }: { answer?: AcceptedAnswer<LikePage> } = yield race({ answer: call(ask, postId, page, limit), closed: take(closed.type) });
    if (answer) yield put(success(answer.Data, page));
  };

/** Quick taps on one post or comment go out one after the other: the last one is how it stays. */
function* like<Liked>(ask: () => Promise<ResponseEnvelope<Liked>>) {
  const { Data }: AcceptedAnswer<Liked> = yield call(ask);
  return Data;
}

export function* likePostWorkerSaga({ liked_user, post_id }: ReturnType<typeof likes.likePostRequest>) {
  const post = yield* inTurn(post_id, like(() => endpoints.likePost(liked_user, post_id)));
  yield put(likes.likePostSuccess(post));
}

export function* unlikePostWorkerSaga({ liked_user, post_id }: ReturnType<typeof likes.unlikePostRequest>) {
  const post = yield* inTurn(post_id, like(() => endpoints.unlikePost(liked_user, post_id)));
  yield put(likes.unlikePostSuccess(post));
}

export function* likeCommentWorkerSaga({ liked_user, comment_id }: ReturnType<typeof likes.likeCommentRequest>) {
  const comment = yield* inTurn(comment_id, like(() => endpoints.likeComment(liked_user, comment_id)));
  yield put(likes.likeCommentSuccess(comment));
}

export function* unlikeCommentWorkerSaga({ liked_user, comment_id }: ReturnType<typeof likes.unlikeCommentRequest>) {
  const comment = yield* inTurn(comment_id, like(() => endpoints.unlikeComment(liked_user, comment_id)));
  yield put(likes.unlikeCommentSuccess(comment));
}

export function* likeEventCommentWorkerSaga({ eventId, userId, commentId }: ReturnType<typeof likes.likeEventCommentRequest>) {
  const comment = yield* inTurn(commentId, like(() => endpoints.likeEventComment(eventId, userId, commentId)));
  yield put(likes.likeEventCommentSuccess(comment));
}

export function* unlikeEventCommentWorkerSaga({ eventId, userId, commentId }: ReturnType<typeof likes.unlikeEventCommentRequest>) {
  const comment = yield* inTurn(commentId, like(() => endpoints.unlikeEventComment(eventId, userId, commentId)));
  yield put(likes.unlikeEventCommentSuccess(comment));
}

export const likesWatcherSagas: ForkEffect[] = [
  watch(likes.getPostLikesRequest, likersWorker(endpoints.getPostLikes, likes.getPostLikesSuccess, likes.clearPostLikes), likes.getPostLikesFailure),
  watch(likes.getCommentsLikesRequest, likersWorker(endpoints.getCommentsLikes, likes.getCommentsLikesSuccess, likes.clearCommentsLikes), likes.getCommentsLikesFailure),
  watch(
    likes.getEventCommentLikesRequest,
    likersWorker(endpoints.getEventCommentLikes, likes.getEventCommentLikesSuccess, likes.clearEventCommentLikes),
    likes.getEventCommentLikesFailure,
  ),
  watch(likes.likePostRequest, likePostWorkerSaga, (error, { post_id }) => likes.likePostFailure(error, post_id)),
  watch(likes.unlikePostRequest, unlikePostWorkerSaga, (error, { post_id }) => likes.unlikePostFailure(error, post_id)),
  watch(likes.likeCommentRequest, likeCommentWorkerSaga, (error, { comment_id }) => likes.likeCommentFailure(error, comment_id)),
  watch(likes.unlikeCommentRequest, unlikeCommentWorkerSaga, (error, { comment_id }) => likes.unlikeCommentFailure(error, comment_id)),
  watch(likes.likeEventCommentRequest, likeEventCommentWorkerSaga, (error, { commentId }) => likes.likeEventCommentFailure(error, commentId)),
  watch(likes.unlikeEventCommentRequest, unlikeEventCommentWorkerSaga, (error, { commentId }) => likes.unlikeEventCommentFailure(error, commentId)),
];

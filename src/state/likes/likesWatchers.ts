import type { Action } from '@reduxjs/toolkit';
import { call, put, race, select, take, takeEvery, type ForkEffect } from 'redux-saga/effects';
import { endpoints } from '@/api/endpoints';
import type { LikePage, Liker } from '@/api/LikeRecord';
import type { AcceptedAnswer, ResponseEnvelope } from '@/api/ResponseEnvelope';
import { inTurn } from '@/state/actions/inTurn';
import { watch } from '@/state/actions/watch';
import { renewComments } from '@/state/comments';
import { feedsOf, renewPost } from '@/state/news/news';
import { idOf } from '@/state/session/me';
import type { RootState } from '@/state/store';
import * as likes from './likesActions';

type AskForLikers = (id: string, page: number, limit: number) => Promise<ResponseEnvelope<LikePage>>;

interface LikersRequest extends Action {
  postId: string;
  page: number;
  limit: number;
}

/** A page that arrives after its list was closed is dropped. One of members who have left holds nobody, but others may follow. */
const likersWorker = (ask: AskForLikers, success: (likers: LikePage, page: number) => Action, closed: Action) =>
  function* (request: LikersRequest) {
    const { postId, page, limit } = request;
    const { answer }: { answer?: AcceptedAnswer<LikePage> } = yield race({ answer: call(ask, postId, page, limit), closed: take(closed.type) });
    if (!answer) return;
    const { data, total } = answer.Data;
    yield put(data?.length === 0 && page * limit < total ? { ...request, page: page + 1 } : success(answer.Data, page));
  };

function* like<Liked>(ask: () => Promise<ResponseEnvelope<Liked>>) {
  const { Data }: ResponseEnvelope<Liked> = yield call(ask);
  return Data;
}

function knownLikers({ news, comments }: RootState, id: string): Liker[] {
  const records = [...feedsOf(news).flatMap((feed) => feed.news), ...comments.comments, ...Object.values(comments.replies).flatMap(({ replies }) => replies), ...comments.eventComments];
  return [news.currentNews, ...records].find((record) => record?._id === id)?.liked_users ?? [];
}

interface Wish {
  id: string;
  ownId: string;
  likes: boolean;
}

/**
 * Quick taps on one post or comment are sent one after the other, so that the last one counts. Returns the record with or without the
 * member among its likers: the answer may not list them.
 */
function* changed<Liked extends { liked_users?: Liker[] }>({ id, ownId, likes }: Wish, ask: () => Promise<ResponseEnvelope<Liked>>) {
  const record = yield* inTurn(id, like(ask));
  const likers: Liker[] = record?.liked_users ?? (yield select(knownLikers, id));
  const others = likers.filter((liker) => idOf(liker) !== ownId);
  return { ...record, _id: id, liked_users: likes ? [...others, ownId] : others };
}

export function* likePostWorkerSaga({ liked_user, post_id }: ReturnType<typeof likes.likePostRequest>) {
  const post = yield* changed({ id: post_id, ownId: liked_user, likes: true }, () => endpoints.likePost(liked_user, post_id));
  yield put(likes.likePostSuccess(post));
}

export function* unlikePostWorkerSaga({ liked_user, post_id }: ReturnType<typeof likes.unlikePostRequest>) {
  const post = yield* changed({ id: post_id, ownId: liked_user, likes: false }, () => endpoints.unlikePost(liked_user, post_id));
  yield put(likes.unlikePostSuccess(post));
}

export function* likeCommentWorkerSaga({ liked_user, comment_id }: ReturnType<typeof likes.likeCommentRequest>) {
  const comment = yield* changed({ id: comment_id, ownId: liked_user, likes: true }, () => endpoints.likeComment(liked_user, comment_id));
  yield put(likes.likeCommentSuccess(comment));
}

export function* unlikeCommentWorkerSaga({ liked_user, comment_id }: ReturnType<typeof likes.unlikeCommentRequest>) {
  const comment = yield* changed({ id: comment_id, ownId: liked_user, likes: false }, () => endpoints.unlikeComment(liked_user, comment_id));
  yield put(likes.unlikeCommentSuccess(comment));
}

export function* likeEventCommentWorkerSaga({ eventId, userId, commentId }: ReturnType<typeof likes.likeEventCommentRequest>) {
  const comment = yield* changed({ id: commentId, ownId: userId, likes: true }, () => endpoints.likeEventComment(eventId, userId, commentId));
  yield put(likes.likeEventCommentSuccess(comment));
}

export function* unlikeEventCommentWorkerSaga({ eventId, userId, commentId }: ReturnType<typeof likes.unlikeEventCommentRequest>) {
  const comment = yield* changed({ id: commentId, ownId: userId, likes: false }, () => endpoints.unlikeEventComment(eventId, userId, commentId));
  yield put(likes.unlikeEventCommentSuccess(comment));
}

function* lookAtPost({ post_id }: ReturnType<typeof likes.likePostFailure>) {
  yield put(renewPost(post_id));
}
function* lookAtComments({ comment_id }: ReturnType<typeof likes.likeCommentFailure>) {
  yield put(renewComments(comment_id));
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
  takeEvery([likes.likePostFailure.type, likes.unlikePostFailure.type], lookAtPost),
  takeEvery(
    [likes.likeCommentFailure.type, likes.unlikeCommentFailure.type, likes.likeEventCommentFailure.type, likes.unlikeEventCommentFailure.type],
    lookAtComments,
  ),
  watch(likes.likeCommentRequest, likeCommentWorkerSaga, (error, { comment_id }) => likes.likeCommentFailure(error, comment_id)),
  watch(likes.unlikeCommentRequest, unlikeCommentWorkerSaga, (error, { comment_id }) => likes.unlikeCommentFailure(error, comment_id)),
  watch(likes.likeEventCommentRequest, likeEventCommentWorkerSaga, (error, { commentId }) => likes.likeEventCommentFailure(error, commentId)),
  watch(likes.unlikeEventCommentRequest, unlikeEventCommentWorkerSaga, (error, { commentId }) => likes.unlikeEventCommentFailure(error, commentId)),
];

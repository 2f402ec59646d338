import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { LikeRecord } from '@/api/LikeRecord';
import { pagesOf, type Paging } from '@/state/lists/pagedList';
import * as actions from './likesActions';

/** Whether the member likes a post or comment, until the server has answered. */
interface WishedLike {
  liked: boolean;
  open: number;
}

const idOf = ({ _id, email, date }: LikeRecord) => _id ?? `${email} ${date}`;

export const likersOfPost = pagesOf({
  items: 'postLikes', total: 'postLikesCount', page: 'postLikesPage', loading: 'postLikesIsLoading', paging: 'postLikesPaging', idOf,
});
export const likersOfComment = pagesOf({
  items: 'commentsLikes', total: 'commentsLikesCount', page: 'commentsLikesPage', loading: 'commentsLikesIsLoading', paging: 'commentsLikesPaging', idOf,
});
export const likersOfEventComment = pagesOf({
  items: 'eventCommentLikes', total: 'eventCommentLikesTotal', page: 'eventCommentLikesPage', loading: 'eventCommentLikesIsLoading', paging: 'eventCommentLikesPaging', idOf,
});

type Lists = typeof likersOfPost.start & typeof likersOfComment.start & typeof likersOfEventComment.start;

export interface LikesState extends Lists {
  /** By the id of the post or comment. */
  wishedLikes: Partial<Record<string, WishedLike>>;
  likeEventCommentIsLoading: boolean;
}

const initialState: LikesState = { ...likersOfPost.start, ...likersOfComment.start, ...likersOfEventComment.start, wishedLikes: {}, likeEventCommentIsLoading: false };

const failed = ({ awaited }: Paging) => awaited ?? '';

function wish({ wishedLikes }: LikesState, id: string, liked: boolean) {
  wishedLikes[id] = { liked, open: (wishedLikes[id]?.open ?? 0) + 1 };
}

/** After the last answer, the record itself says whether it is liked. */
function answerWish({ wishedLikes }: LikesState, id: string) {
  const wished = wishedLikes[id];
  if (wished && wished.open > 1) wished.open -= 1;
  else delete wishedLikes[id];
}

export const likes = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.getPostLikesRequest, (state, { page }) => likersOfPost.ask(state, `${page}`))
    .addCase(actions.getPostLikesSuccess, (state, { likes: items, total, page }) => likersOfPost.take(state, `${page}`, { items, total, page }))
    .addCase(actions.getPostLikesFailure, (state, { error }) => likersOfPost.fail(state, failed(state.postLikesPaging), error))
    .addCase(actions.clearPostLikes, (state) => likersOfPost.clear(state))

    .addCase(actions.getCommentsLikesRequest, (state, { page }) => likersOfComment.ask(state, `${page}`))
    .addCase(actions.getCommentsLikesSuccess, (state, { likes: items, total, page }) => likersOfComment.take(state, `${page}`, { items, total, page }))
    .addCase(actions.getCommentsLikesFailure, (state, { error }) => likersOfComment.fail(state, failed(state.commentsLikesPaging), error))
    .addCase(actions.clearCommentsLikes, (state) => likersOfComment.clear(state))

    .addCase(actions.getEventCommentLikesRequest, (state, { page }) => likersOfEventComment.ask(state, `${page}`))
    .addCase(actions.getEventCommentLikesSuccess, (state, { likes: items, total, page }) => likersOfEventComment.take(state, `${page}`, { items, total, page }))
    .addCase(actions.getEventCommentLikesFailure, (state, { error }) => likersOfEventComment.fail(state, failed(state.eventCommentLikesPaging), error))
    .addCase(actions.clearEventCommentLikes, (state) => likersOfEventComment.clear(state))

    .addMatcher(isAnyOf(actions.likePostRequest, actions.unlikePostRequest), (state, { post_id, type }) => {
      wish(state, post_id, type === actions.likePostRequest.type);
      state.postLikesIsLoading = true;
    })
    .addMatcher(isAnyOf(actions.likePostSuccess, actions.unlikePostSuccess, actions.likePostFailure, actions.unlikePostFailure), (state, action) => {
      answerWish(state, 'post' in action ? action.post._id : action.post_id);
      state.postLikesIsLoading = state.postLikesPaging.awaited !== null;
    })
    .addMatcher(isAnyOf(actions.likeCommentRequest, actions.unlikeCommentRequest), (state, { comment_id, type }) => {
      wish(state, comment_id, type === actions.likeCommentRequest.type);
      state.commentsLikesIsLoading = true;
    })
    .addMatcher(isAnyOf(actions.likeCommentSuccess, actions.unlikeCommentSuccess, actions.likeCommentFailure, actions.unlikeCommentFailure), (state, action) => {
      answerWish(state, 'post' in action ? action.post._id : action.comment_id);
      state.commentsLikesIsLoading = state.commentsLikesPaging.awaited !== null;
    })
    .addMatcher(isAnyOf(actions.likeEventCommentRequest, actions.unlikeEventCommentRequest), (state, { commentId, type }) => {
      wish(state, commentId, type === actions.likeEventCommentRequest.type);
      state.likeEventCommentIsLoading = true;
    })
    .addMatcher(
      isAnyOf(actions.likeEventCommentSuccess, actions.unlikeEventCommentSuccess, actions.likeEventCommentFailure, actions.unlikeEventCommentFailure),
      (state, action) => {
        answerWish(state, 'comment' in action ? action.comment._id : action.comment_id);
        state.likeEventCommentIsLoading = false;
      },
    ),
);

import { createAsyncThunk, createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import type { CommentRecord, EventCommentRecord, ReplyRecord } from '@/api/CommentRecord';
import * as api from '@/api/comments';
import type { CommentEntity, EventCommentEntity, ReplyEntity } from '@/api/comments';
import { isGone } from '@/api/gone';
import { likeCommentSuccess, likeEventCommentSuccess, unlikeCommentSuccess, unlikeEventCommentSuccess } from './likes/likesActions';
import { pagesOf, startOfPaging } from './lists/pagedList';
import { newest } from './records/newest';
import type { AppThunk, RootState } from './store';

export const commentPages = pagesOf({
  items: 'comments', total: 'commentsCount', page: 'commentsPage', loading: 'commentsIsLoading', paging: 'commentsPaging',
  idOf: ({ _id }: CommentRecord) => _id,
});
export const replyPages = pagesOf({
  items: 'replies', total: 'repliesCount', page: 'repliesPage', loading: 'repliesIsLoading', paging: 'repliesPaging',
  idOf: ({ _id }: ReplyRecord) => _id,
});
export const eventCommentPages = pagesOf({
  items: 'eventComments', total: 'eventCommentsCount', page: 'eventCommentsPage', loading: 'eventCommentsIsLoading', paging: 'eventCommentsPaging',
  idOf: ({ _id }: EventCommentRecord) => _id,
});

type Lists = typeof commentPages.start & typeof eventCommentPages.start;

export interface CommentsState extends Lists {
  /** The post whose comments are open. News of other posts are ignored. */
  postId: string | null;
  /** Null until the first page has loaded. `commentsCount` doesn't count the replies. */
  commentsAndRepliesCount: number | null;
  /** By the comment's id. Missing until they are loaded. */
  replies: Record<string, RepliesState>;
  eventId: string | null;
}

type RepliesState = typeof replyPages.start & {
  /** The member has asked for all replies. */
  isOpen: boolean;
};

const noReplies: RepliesState = { ...replyPages.start, repliesCount: 0, repliesPaging: { ...startOfPaging, ended: true }, isOpen: false };
const nothingOfPost = { ...commentPages.start, postId: null, commentsAndRepliesCount: null, replies: {} };
const nothingOfEvent = { ...eventCommentPages.start, eventId: null };
const initialState: CommentsState = { ...nothingOfPost, ...nothingOfEvent };

interface Page {
  page: number;
  limit?: number;
}

/** `anew` replaces the present comments once the answer is there. */
export const getComments = createAsyncThunk(
  'comments/getComments',
  ({ postId, page, limit, anew }: Page & { postId: string; anew?: boolean }, { getState, requestId }) => {
    const replaced = () => {
      const { commentsPaging, comments: shown } = (getState() as RootState).comments;
      return anew && commentsPaging.awaited === requestId ? shown : undefined;
    };
    return newest(replaced, () => api.getComments(postId, page, limit));
  },
);
/** The number of comments on the post's cards follows by itself. */
export const addComment = createAsyncThunk('comments/addComment', ({ comment }: { comment: CommentEntity }) => api.addComment(comment));
/** `isAdmin` is true for an administrator of the post's circle. */
export const deleteComment = createAsyncThunk(
  'comments/deleteComment',
  async ({ comment, postId, isAdmin }: { comment: CommentRecord; postId: string; isAdmin: boolean }) => {
    await api.deleteComment(comment._id, isAdmin ? postId : undefined);
  },
);

export const getReplies = createAsyncThunk(
  'comments/getReplies',
  ({ commentId, page, limit }: Page & { commentId: string }) => api.getReplies(commentId, page, limit),
  { condition: ({ commentId }, { getState }) => !(getState() as RootState).comments.replies[commentId]?.repliesIsLoading },
);
export const addReply = createAsyncThunk('comments/addReply', async ({ comment }: { comment: ReplyEntity }, { dispatch }) => {
  try {
    return await api.addComment(comment);
  } catch (refusal) {
    if (isGone(refusal)) void dispatch(getComments({ postId: comment.post_id, page: 1, anew: true })); // the answered comment is gone
    throw refusal;
  }
});
export const deleteReply = createAsyncThunk('comments/deleteReply', async ({ commentId, postId }: { commentId: string; postId: string }) => {
  await api.deleteReply(commentId, postId);
});

export const getEventComments = createAsyncThunk('comments/getEventComments', ({ eventId, page, limit = 10 }: Page & { eventId: string }) =>
  api.getEventComments(eventId, page, limit),
);
export const addEventComment = createAsyncThunk('comments/addEventComment', ({ eventId, comment }: { eventId: string; comment: EventCommentEntity }) =>
  api.addEventComment(eventId, comment),
);
export const deleteEventComment = createAsyncThunk('comments/deleteEventComment', async ({ eventId, commentId }: { eventId: string; commentId: string }) => {
  await api.deleteEventComment(eventId, commentId);
});

interface SurveyChoice {
  commentId: string;
  optionId: string;
}

export const surveyCommentsAddVote = createAsyncThunk('comments/surveyCommentsAddVote', ({ commentId, optionId }: SurveyChoice) =>
  api.surveyCommentsAddVote(commentId, optionId),
);
export const surveyCommentsRemoveVote = createAsyncThunk('comments/surveyCommentsRemoveVote', ({ commentId, optionId }: SurveyChoice) =>
  api.surveyCommentsRemoveVote(commentId, optionId),
);
/** The state doesn't keep the voters: the caller gets them. */
export const surveyCommentsGetVotes = createAsyncThunk('news/surveyCommentsGetVotes', ({ commentId, optionId, page, limit }: SurveyChoice & Page) =>
  api.surveyCommentsGetVotes(commentId, optionId, page, limit),
);

function count(state: CommentsState, more: number) {
  if (state.commentsAndRepliesCount !== null) state.commentsAndRepliesCount += more;
}

const repliesWith = ({ replies }: CommentsState, replyId: string) =>
  Object.entries(replies).find(([, answers]) => answers.replies.some(({ _id }) => _id === replyId)) ?? [];

/** A comment stands below a post, below another comment or below an event. */
function changeComment(state: CommentsState, { _id, ...changes }: CommentRecord) {
  for (const answers of Object.values(state.replies)) replyPages.change(answers, _id, changes);
  commentPages.change(state, _id, changes);
  eventCommentPages.change(state, _id, changes);
}

const slice = createSlice({
  name: 'comments',
  initialState,
  reducers: {
    clearComments: (state) => void Object.assign(state, nothingOfPost),
    clearEventComments: (state) => void Object.assign(state, nothingOfEvent),
    modifyComments: (state, { payload }: PayloadAction<CommentRecord>) => changeComment(state, payload),
    openReplies: ({ replies }, { payload }: PayloadAction<string>) => {
      const answers = replies[payload];
      if (answers) answers.isOpen = true;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(getComments.pending, (state, { meta: { arg, requestId } }) => {
        if (arg.postId !== state.postId) Object.assign(state, nothingOfPost, { postId: arg.postId });
        commentPages.ask(state, requestId, arg.page);
      })
      .addCase(getComments.rejected, (state, { meta, error }) => commentPages.fail(state, meta.requestId, error))
      .addCase(getComments.fulfilled, (state, { meta: { arg, requestId }, payload }) => {
        if (state.commentsPaging.awaited !== requestId) return;
        state.commentsAndRepliesCount = payload.commentsAndRepliesCount ?? null;
        if (arg.anew) state.replies = {};
        commentPages.take(state, requestId, { items: payload.data, total: payload.total, page: arg.page, replace: arg.anew });
      })
      .addCase(addComment.fulfilled, (state, { meta, payload }) => {
        if (meta.arg.comment.post_id !== state.postId) return;
        commentPages.add(state, payload);
        count(state, 1);
      })
      .addCase(deleteComment.fulfilled, (state, { meta: { arg } }) => {
        if (arg.postId !== state.postId) return;
        commentPages.remove(state, arg.comment._id);
        count(state, -1 - (arg.comment.replyCount ?? 0));
      })

      .addCase(getReplies.pending, ({ replies }, { meta: { arg, requestId } }) => {
        const answers = (replies[arg.commentId] ??= { ...replyPages.start, isOpen: false });
        replyPages.ask(answers, requestId, arg.page);
      })
      .addCase(getReplies.rejected, ({ replies }, { meta: { arg, requestId }, error }) => {
        const answers = replies[arg.commentId];
        if (answers) replyPages.fail(answers, requestId, error);
      })
      .addCase(getReplies.fulfilled, (state, { meta: { arg, requestId }, payload }) => {
        const answers = state.replies[arg.commentId];
        if (answers?.repliesPaging.awaited !== requestId) return;
        replyPages.take(answers, requestId, { items: payload.data, total: payload.total, page: arg.page });
        commentPages.change(state, arg.commentId, { replyCount: payload.total });
      })
      .addCase(addReply.fulfilled, (state, { meta, payload }) => {
        const { post_id, commentedEntityId } = meta.arg.comment;
        if (post_id !== state.postId) return;
        count(state, 1);
        const comment = state.comments.find(({ _id }) => _id === commentedEntityId);
        if (!comment) return;
        const answers = (state.replies[comment._id] ??= { ...noReplies });
        replyPages.add(answers, payload);
        comment.replyCount = (comment.replyCount ?? 0) + 1;
      })
      .addCase(deleteReply.fulfilled, (state, { meta: { arg } }) => {
        if (arg.postId !== state.postId) return;
        count(state, -1);
        const [commentId = '', answers] = repliesWith(state, arg.commentId);
        if (!answers) return;
        replyPages.remove(answers, arg.commentId);
        const comment = state.comments.find(({ _id }) => _id === commentId);
        if (comment?.replyCount) comment.replyCount -= 1;
      })

      .addCase(getEventComments.pending, (state, { meta: { arg, requestId } }) => {
        if (arg.eventId !== state.eventId) Object.assign(state, nothingOfEvent, { eventId: arg.eventId });
        eventCommentPages.ask(state, requestId, arg.page);
      })
      .addCase(getEventComments.rejected, (state, { meta, error }) => eventCommentPages.fail(state, meta.requestId, error))
      .addCase(getEventComments.fulfilled, (state, { meta: { arg, requestId }, payload: { data, total } }) =>
        eventCommentPages.take(state, requestId, { items: data, total, page: arg.page }),
      )
      .addCase(addEventComment.fulfilled, (state, { meta, payload }) => {
        if (meta.arg.eventId === state.eventId) eventCommentPages.add(state, payload);
      })
      .addCase(deleteEventComment.fulfilled, (state, { meta: { arg } }) => {
        if (arg.eventId === state.eventId) eventCommentPages.remove(state, arg.commentId);
      })

      .addMatcher(isAnyOf(surveyCommentsAddVote.fulfilled, surveyCommentsRemoveVote.fulfilled), (state, { payload: { _id, survey } }) =>
        commentPages.change(state, _id, { survey }),
      )
      .addMatcher(isAnyOf(likeCommentSuccess, unlikeCommentSuccess), (state, { post: { _id, liked_users } }) => changeComment(state, { _id, liked_users }))
      .addMatcher(isAnyOf(likeEventCommentSuccess, unlikeEventCommentSuccess), (state, { comment: { _id, liked_users } }) => changeComment(state, { _id, liked_users })),
});

export const comments = slice.reducer;
export const { clearComments, clearEventComments, modifyComments, openReplies } = slice.actions;

interface Loaded {
  items: CommentRecord[];
  ask: (limit: number) => Promise<{ data: CommentRecord[] }>;
}

function listWith({ postId, comments: ofPost, replies, eventId, eventComments }: CommentsState, id: string) {
  const lists: Loaded[] = [
    { items: ofPost, ask: (limit) => api.getComments(postId ?? '', 1, limit) },
    { items: eventComments, ask: (limit) => api.getEventComments(eventId ?? '', 1, limit) },
    ...Object.entries(replies).map(([commentId, answers]) => ({ items: answers.replies, ask: (limit: number) => api.getReplies(commentId, 1, limit) })),
  ];
  return lists.find(({ items }) => items.some(({ _id }) => _id === id));
}

/** After a refused or lost vote or like: the comment and those beside it as they stand by now. */
export const renewComments = (id: string): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const shown = () => listWith(getState().comments, id);
  const list = shown();
  if (!list) return;
  const answer = await newest(() => shown()?.items, () => list.ask(Math.max(10, list.items.length))).catch(() => undefined);
  for (const { _id, questions, survey, liked_users } of answer?.data ?? []) dispatch(modifyComments({ _id, questions, survey, liked_users }));
};

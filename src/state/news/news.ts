import { createAction, createAsyncThunk, createSlice, isAnyOf, isAsyncThunkAction, type PayloadAction } from '@reduxjs/toolkit';
import * as adsApi from '@/api/ads';
import { isGone } from '@/api/gone';
import type { AdRecord, PostPage, PostRecord } from '@/api/PostRecord';
import * as api from '@/api/posts';
import type { KreisToPost, PostEntity, SocialMedia, SurveyResult } from '@/api/posts';
import { addComment, addReply, deleteComment, deleteReply, getComments } from '@/state/comments';
import { changesCopies, copyAfter } from '@/state/events/eventCopies';
import { likePostSuccess, unlikePostSuccess } from '@/state/likes/likesActions';
import { entriesOf } from '@/state/lists/pagedList';
import { newest } from '@/state/records/newest';
import { nothingOpen, openRecordOf, type Opening } from '@/state/records/openRecord';
import { over } from '@/state/records/over';
import type { AppDispatch, AppThunk, RootState } from '@/state/store';
import { addPosts, circleOf, countPosts, emptyFeed, otherPosts, pinnedPosts, removePost, replacePost, type FeedState } from './feed';
import { noSocialMediaPost, offerSocialMediaPost, type SocialMediaPostDraft } from './socialMediaPost';

/** The main feed, that of the open circle, and that of the mentoring programme. */
export type FeedType = 'news' | 'kreise' | 'mentoring';

export interface NewsState extends Record<FeedType, FeedState> {
  ads: { loading: boolean; ads: AdRecord[] };
  addingNews: boolean;
  /** The post whose comments are open. */
  currentNews: PostRecord | null;
  currentNewsOpening: Opening;
  /** The post in the composer. */
  editingPost: PostRecord | null;
  /** The feed whose composer it is in. */
  editingFeedId: string | null;
  socialMediaPost: SocialMediaPostDraft;
  kreiseForNews: KreisToPost[];
  /** False until an answer has come: an empty list says nothing then. */
  kreiseForNewsAreKnown: boolean;
}

const initialState: NewsState = {
  news: emptyFeed,
  kreise: emptyFeed,
  mentoring: emptyFeed,
  ads: { loading: false, ads: [] },
  addingNews: false,
  currentNews: null,
  currentNewsOpening: nothingOpen,
  editingPost: null,
  editingFeedId: null,
  socialMediaPost: noSocialMediaPost,
  kreiseForNews: [],
  kreiseForNewsAreKnown: false,
};

export const getNewsList = createAsyncThunk('news/getNewsList', ({ page, limit }: { page: number; limit?: number }) => api.getNewsList(page, limit));

export const feedsOf = ({ news, kreise, mentoring }: Record<FeedType, FeedState>) => [news, kreise, mentoring];

/** `id` is "news" or a circle's id. */
export const getPinnedPosts = createAsyncThunk('news/getPinnedPosts', ({ id, page }: { id: string; page: number; type: FeedType }) =>
  api.getPinnedPosts(id, page),
);
export const getNewsListById = createAsyncThunk('news/getNewsListById', ({ kreiseId, page }: { kreiseId: string; page: number; type: FeedType }) =>
  api.getNewsListById(kreiseId, page),
);
/** Loads the beginning of a feed again. Its posts stay until the answer is there, and after a failure. */
export const refreshFeed = createAsyncThunk('news/refreshFeed', async ({ id, type }: { id: string; type: FeedType }, { getState, requestId }) => {
  const replaced = () => {
    const { paging, news: posts } = selectNews(getState() as RootState)[type];
    return paging.awaited === requestId ? posts : undefined;
  };
  const [pinned, others] = await newest(replaced, () => Promise.all([api.getPinnedPosts(id, 1), api.getNewsListById(id, 1)]));
  return { pinned, others };
});

/** Any copy of the post: a change reaches all of them. */
const loadedPost = (state: NewsState, id: string) =>
  [...feedsOf(state).flatMap(({ news: posts }) => entriesOf(posts)), state.currentNews].find((post): post is PostRecord => post?._id === id);

/** Deleted elsewhere. Drafts about it stay. */
const postGone = createAction<string>('news/postGone');
const postRenewed = createAction<PostRecord>('news/postRenewed');

async function lookAt(postId: string, dispatch: AppDispatch) {
  try {
    return (await api.getNewsById(postId)).Data;
  } catch (error) {
    if (isGone(error)) dispatch(postGone(postId));
    throw error;
  }
}

export const getNewsById = createAsyncThunk('news/getNewsById', ({ postId }: { postId: string }, { dispatch, getState }) =>
  newest(
    () => shownPost.read(selectNews(getState() as RootState), postId).record ?? undefined,
    () => lookAt(postId, dispatch as AppDispatch),
  ),
);
/** After a refusal or before a change: the post may be gone, or changed on another device. */
export const renewPost =
  (postId: string): AppThunk<Promise<PostRecord | undefined>> =>
  async (dispatch, getState) => {
    const post = await newest(
      () => loadedPost(selectNews(getState()), postId),
      () => lookAt(postId, dispatch),
    ).catch(() => undefined);
    if (post) dispatch(postRenewed(post));
    return post;
  };

export const deleteNews = createAsyncThunk('news/deleteNews', async ({ postId }: { postId: string }) => {
  await api.deleteNews(postId);
});
/** `posted`: what an earlier sending has made of it whose answer got lost. Only circles that were chosen since still get it. */
export const addNews = createAsyncThunk('news/addNews', async ({ postEntity, posted = [] }: { postEntity: PostEntity; posted?: PostRecord[] }) => {
  const { post_type: places } = postEntity;
  if (posted.length === [places].flat().length) return posted;
  const post_type = places === 'news' ? places : places.filter((id) => !posted.some((post) => circleOf(post) === id));
  const { Data: created = [] } = await api.addNews({ ...postEntity, post_type });
  return [...posted, ...created];
});
type PostChange = Partial<Parameters<typeof api.editPost>[0]> & { _id: string };

/** Sends the newest version of the post, with what was changed since it was `opened`. If that isn't known, what was typed counts. */
export const submitEditing = createAsyncThunk(
  'news/submitEditing',
  async ({ postEntity, opened, type }: { postEntity: PostChange; opened?: Partial<PostRecord>; type: FeedType }) => {
    const { questions, ...typed } = postEntity;
    const { Data: latest = typed } = await api.getNewsById(postEntity._id);
    const post: PostChange = { ...(opened ? over(latest, typed, opened) : { ...latest, ...typed }), ...(questions && { questions }) };
    return { post: { ...post, ...(await api.editPost(post)) }, type };
  },
);

interface SurveyChoice {
  postId: string;
  optionId: string;
}

export const surveyAddVote = createAsyncThunk('news/surveyAddVote', ({ postId, optionId }: SurveyChoice) => api.surveyAddVote(postId, optionId));
export const surveyRemoveVote = createAsyncThunk('news/surveyRemoveVote', ({ postId, optionId }: SurveyChoice) => api.surveyRemoveVote(postId, optionId));
/** The state doesn't keep the voters: the caller gets them. */
export const surveyGetVotes = createAsyncThunk('news/surveyGetVotes', ({ postId, optionId, page, limit }: SurveyChoice & { page: number; limit?: number }) =>
  api.surveyGetVotes(postId, optionId, page, limit),
);

export const createSocialMediaPost = createAsyncThunk(
  'news/createSocialMediaPost',
  ({ kreiseId, value, media }: { kreiseId: string[]; value: string; media: SocialMedia[] }) => api.createSocialMediaPost(kreiseId, value, media),
);
export const getKreiseToPost = createAsyncThunk('news/getKreiseToPost', async () => (await api.getKreiseToPost()).data ?? []);

const shuffle = <Item>(items: readonly Item[]) =>
  items.map((item) => ({ item, place: Math.random() })).sort((one, other) => one.place - other.place).map(({ item }) => item);

/** In a new order each time. A feed may have no ads. */
export const getAllAds = createAsyncThunk('news/getAllAds', async () => shuffle((await adsApi.getAllAds()).Data ?? []));

export const shownPost = openRecordOf({ record: 'currentNews', opening: 'currentNewsOpening' });

/** A post may stand in three feeds. */
function changeEverywhere(state: NewsState, id: string, changes: Partial<PostRecord>) {
  for (const feed of feedsOf(state)) otherPosts.change(feed, id, changes);
  shownPost.change(state, id, changes);
}

/** What the whole post leaves out is empty by now. A pinned one would have to move. */
function replaceEverywhere(state: NewsState, post: PostRecord) {
  for (const feed of feedsOf(state)) replacePost(feed, { ...post, pinToTop: entriesOf(feed.news).find(({ _id }) => _id === post._id)?.pinToTop });
  shownPost.take(state, post._id, post);
}

function countComments(state: NewsState, postId: string, more: number) {
  const { commentsAndRepliesCount = 0 } = loadedPost(state, postId) ?? {};
  changeEverywhere(state, postId, { commentsAndRepliesCount: Math.max(0, commentsAndRepliesCount + more) });
}

const askForPage = (feed: FeedState, feedId: string, request: string) => {
  feed.feedId = feedId;
  otherPosts.ask(feed, request);
};
const takePage = (feed: FeedState, request: string, { post, total }: PostPage, page: number) =>
  otherPosts.take(feed, request, { items: post, total, page, uncounted: countPosts(feed, true) });

/** More than a page of pinned posts is loaded before all others. */
function feedOf(feedId: string, request: string, { pinned, others }: Record<'pinned' | 'others', PostPage>) {
  const feed = { ...emptyFeed, feedId };
  pinnedPosts.ask(feed, request);
  pinnedPosts.take(feed, request, { items: pinned.post, total: pinned.total, page: 1 });
  if (pinnedPosts.read(feed).hasMore) return feed;
  otherPosts.ask(feed, request);
  takePage(feed, request, others, 1);
  return feed;
}

const slice = createSlice({
  name: 'news',
  initialState,
  reducers: {
    clearNews: (state) => {
      state.news = emptyFeed;
    },
    clearKreiseNews: (state, { payload: type = 'kreise' }: PayloadAction<FeedType | undefined>) => {
      state[type] = emptyFeed;
    },
    clearAds: (state) => {
      state.ads = initialState.ads;
    },
    startEditing: (state, { payload: { post, feedId } }: PayloadAction<{ post: PostRecord; feedId: string }>) => {
      state.editingPost = post;
      state.editingFeedId = feedId;
    },
    cancelEditing: (state) => {
      state.editingPost = null;
    },
    setSocialMediaPost: (state, { payload }: PayloadAction<Partial<SocialMediaPostDraft>>) => {
      Object.assign(state.socialMediaPost, payload);
    },
    setSocialMediaPostInitialState: (state) => {
      state.socialMediaPost = noSocialMediaPost;
    },
    /** Replaces a post, or puts it above all others. */
    modifyPost: (state, { payload: { type, post, moveToTop } }: PayloadAction<{ type: FeedType; post: PostRecord; moveToTop?: boolean }>) =>
      replacePost(state[type], post, moveToTop),
    /** After a vote. Other fields of the post may have changed since that answer. */
    changePoll: (state, { payload: { _id, questions } }: PayloadAction<Pick<PostRecord, '_id' | 'questions'>>) => changeEverywhere(state, _id, { questions }),
    /** In the posts of a circle, and in the composer's list. */
    nameCircle: (state, { payload: { id, name } }: PayloadAction<{ id: string; name: string }>) => {
      for (const feed of feedsOf(state)) for (const post of feed.news) if (circleOf(post) === id) post.kreise_name = name;
      for (const circle of state.kreiseForNews) if (circle._id === id) circle.name = name;
    },
    /** `postId` is the event's id. */
    removePostEvent: (state, { payload }: PayloadAction<{ postId: string }>) => {
      for (const feed of feedsOf(state)) {
        for (const { _id, event } of entriesOf(feed.news)) if (event?._id === payload.postId) removePost(feed, _id);
      }
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(getNewsList.pending, (state, { meta }) => askForPage(state.news, 'news', meta.requestId))
      .addCase(getNewsList.fulfilled, (state, { meta, payload }) => takePage(state.news, meta.requestId, payload, meta.arg.page))
      .addCase(getNewsList.rejected, (state, { meta, error }) => otherPosts.fail(state.news, meta.requestId, error))
      .addCase(getNewsListById.pending, (state, { meta }) => askForPage(state[meta.arg.type], meta.arg.kreiseId, meta.requestId))
      .addCase(getNewsListById.fulfilled, (state, { meta, payload }) => takePage(state[meta.arg.type], meta.requestId, payload, meta.arg.page))
      .addCase(getNewsListById.rejected, (state, { meta, error }) => otherPosts.fail(state[meta.arg.type], meta.requestId, error))
      .addCase(getPinnedPosts.pending, (state, { meta }) => {
        state[meta.arg.type].feedId = meta.arg.id;
        pinnedPosts.ask(state[meta.arg.type], meta.requestId);
      })
      .addCase(getPinnedPosts.fulfilled, (state, { meta, payload: { post, total } }) => {
        const feed = state[meta.arg.type];
        pinnedPosts.take(feed, meta.requestId, { items: post, total, page: meta.arg.page, uncounted: countPosts(feed, false) });
      })
      .addCase(getPinnedPosts.rejected, (state, { meta, error }) => pinnedPosts.fail(state[meta.arg.type], meta.requestId, error))

      .addCase(refreshFeed.pending, (state, { meta }) => otherPosts.ask(state[meta.arg.type], meta.requestId))
      .addCase(refreshFeed.fulfilled, (state, { meta: { arg, requestId }, payload }) => {
        if (state[arg.type].paging.awaited === requestId) state[arg.type] = feedOf(arg.id, requestId, payload);
      })
      .addCase(refreshFeed.rejected, (state, { meta, error }) => otherPosts.fail(state[meta.arg.type], meta.requestId, error))

      .addCase(getNewsById.pending, (state, { meta: { arg } }) => {
        shownPost.ask(state, arg.postId, loadedPost(state, arg.postId)); // the known post is shown at once
      })
      .addCase(getNewsById.fulfilled, (state, { meta, payload }) => shownPost.take(state, meta.arg.postId, payload))
      .addCase(getNewsById.rejected, (state, { meta, error }) => shownPost.fail(state, meta.arg.postId, error))
      .addCase(postGone, (state, { payload: id }) => {
        for (const feed of feedsOf(state)) removePost(feed, id);
      })
      .addCase(postRenewed, (state, { payload: post }) => replaceEverywhere(state, post))
      .addCase(deleteNews.fulfilled, (state, { meta }) => {
        for (const feed of feedsOf(state)) removePost(feed, meta.arg.postId);
        if (state.editingPost?._id === meta.arg.postId) state.editingPost = null;
      })
      .addCase(addNews.fulfilled, (state, { meta, payload: created }) => {
        addPosts(state.news, created);
        for (const feed of [state.kreise, state.mentoring]) addPosts(feed, created.filter((post) => circleOf(post) === feed.feedId));
        state.socialMediaPost = offerSocialMediaPost(created, meta.arg.postEntity) ?? state.socialMediaPost;
      })
      .addCase(submitEditing.fulfilled, (state, { payload: { post } }) => {
        replaceEverywhere(state, post);
        // The composer keeps its text. Only who sees the post may have changed.
        if (state.editingPost?._id === post._id) state.editingPost.showToGuests = post.showToGuests;
      })
      .addCase(createSocialMediaPost.fulfilled, (state) => {
        state.socialMediaPost = noSocialMediaPost;
      })
      .addCase(getKreiseToPost.fulfilled, (state, { payload }) => {
        state.kreiseForNews = payload;
        state.kreiseForNewsAreKnown = true;
      })
      .addCase(getAllAds.pending, (state) => {
        state.ads.loading = true;
      })
      .addCase(getAllAds.fulfilled, (state, { payload }) => {
        state.ads = { loading: false, ads: payload };
      })
      .addCase(getAllAds.rejected, (state) => {
        state.ads = initialState.ads;
      })
      .addCase(getComments.fulfilled, (state, { meta, payload: { commentsAndRepliesCount } }) => {
        if (commentsAndRepliesCount !== undefined) changeEverywhere(state, meta.arg.postId, { commentsAndRepliesCount });
      })
      .addCase(deleteComment.fulfilled, (state, { meta: { arg } }) => countComments(state, arg.postId, -1 - (arg.comment.replyCount ?? 0)))
      .addCase(deleteReply.fulfilled, (state, { meta }) => countComments(state, meta.arg.postId, -1))
      .addMatcher(isAsyncThunkAction(addNews), (state, { meta }) => {
        state.addingNews = meta.requestStatus === 'pending';
      })
      .addMatcher(isAnyOf(addComment.fulfilled, addReply.fulfilled), (state, { meta }) => countComments(state, meta.arg.comment.post_id, 1))
      .addMatcher(isAnyOf(surveyAddVote.fulfilled, surveyRemoveVote.fulfilled), (state, { payload }: PayloadAction<SurveyResult>) =>
        changeEverywhere(state, payload._id, { survey: payload.survey }),
      )
      .addMatcher(changesCopies, (state, action) => {
        const after = (post: PostRecord) => {
          const event = post.event && copyAfter(post.event, action);
          return event === post.event ? post : { ...post, event };
        };
        for (const feed of feedsOf(state)) feed.news = entriesOf(feed.news).map(after);
        if (state.currentNews) state.currentNews = after(state.currentNews);
      })
      .addMatcher(isAnyOf(likePostSuccess, unlikePostSuccess), (state, { post: { _id, liked_users } }) => {
        if (liked_users) changeEverywhere(state, _id, { liked_users });
      }),
});

export const news = slice.reducer;
export const {
  clearNews, clearKreiseNews, clearAds, startEditing, cancelEditing, setSocialMediaPost, setSocialMediaPostInitialState, modifyPost, changePoll, nameCircle, removePostEvent,
} = slice.actions;
export const selectNews = (state: RootState) => state.news;

/** The post as it stands by now, wherever it is loaded: it may have been liked or answered since somebody asked to move it. */
export const movePost =
  ({ postId, pinToTop, moveToTop }: { postId: string; pinToTop: boolean; moveToTop?: boolean }): AppThunk =>
  (dispatch, getState) => {
    for (const type of ['news', 'kreise', 'mentoring'] as const) {
      const post = selectNews(getState())[type].news.find(({ _id }) => _id === postId);
      if (post) dispatch(modifyPost({ type, post: { ...post, pinToTop }, moveToTop }));
    }
  };

import { createAsyncThunk, createSlice } from '@reduxjs/toolkit';
import * as api from '@/api/kreise';
import type { KreisAdminPermissions, KreisRecord } from '@/api/kreise';
import { isUnanswered } from '@/api/noAnswer';
import { pagesOf } from '@/state/lists/pagedList';
import { circleOf } from '@/state/news/feed';
import { addNews, clearKreiseNews, getKreiseToPost, nameCircle } from '@/state/news/news';
import { nothingOpen, openRecordOf, type Opening } from '@/state/records/openRecord';
import { ownId } from '@/state/session/me';
import type { RootState } from '@/state/store';

const idOf = ({ id }: KreisRecord) => id;
/** The own circles that fit the search. */
export const ownKreise = pagesOf({
  items: 'ownerKreise', total: 'ownerKreiseCount', page: 'ownerKreisePage', loading: 'ownerKreiseIsLoading', paging: 'ownerKreisePaging', idOf,
});
/** The others that fit it. */
export const otherKreise = pagesOf({
  items: 'kreise', total: 'kreiseCount', page: 'kreisePage', loading: 'kreiseNamesIsLoading', paging: 'kreisePaging', idOf,
});
export const shownKreis = openRecordOf({ record: 'currentKreise', opening: 'currentKreiseOpening' });

type Lists = typeof ownKreise.start & typeof otherKreise.start;

export interface KreiseState extends Lists {
  /** How many own circles there are, whatever is searched for. */
  kreiseSubscribedCount: number | null;
  /** The open circle. */
  currentKreise: KreisRecord | null;
  currentKreiseOpening: Opening;
  /** The own rights as an administrator, by circle id. */
  kreiseAdminPermissions: Record<string, KreisAdminPermissions>;
  /** By circle id: true from the question on, false after a failure. */
  loadingKreiseAdminPermissions: Record<string, boolean>;
}

const initialState: KreiseState = {
  ...ownKreise.start,
  ...otherKreise.start,
  kreiseSubscribedCount: null,
  currentKreise: null,
  currentKreiseOpening: nothingOpen,
  kreiseAdminPermissions: {},
  loadingKreiseAdminPermissions: {},
};

const limit = 10;

export const getUserKreise = createAsyncThunk('kreise/getUserKreise', async ({ page, query }: { page: number; query: string }) => {
  const { Data: items = [], Total: total } = await api.getUserKreise(ownId(), page, limit, query.trim());
  return { items, total, page };
});

export const getKreise = createAsyncThunk('kreise/getKreise', async ({ query = '', page }: { query?: string; page: number }) => {
  const skip = (page - 1) * limit;
  const { Data: items = [], Total: total } = await (query.trim() ? api.searchKreise(query, skip, limit) : api.getKreise(skip, limit));
  return { items, total, page };
});

/** `known` is what a row has of the circle: it is shown until the answer is there. One that is refused may be gone: so are its posts, and its list is asked for anew. */
export const getKreiseById = createAsyncThunk('kreise/getKreiseById', async ({ id }: { id: string; known?: KreisRecord }, { dispatch, getState }) => {
  try {
    const { Data: kreis } = await api.getKreiseById(id);
    if (!kreis) throw {};
    if (misplaced((getState() as RootState).kreise, kreis)) void dispatch(getKreiseToPost());
    return kreis;
  } catch (refusal) {
    if (isUnanswered(refusal)) throw refusal;
    const { kreise, news } = getState() as RootState;
    const { about: query = '' } = kreise.ownerKreisePaging;
    if (news.kreise.feedId === id) dispatch(clearKreiseNews());
    if ([...kreise.ownerKreise, ...kreise.kreise].some((each) => each.id === id)) void dispatch(getUserKreise({ page: 1, query }));
    throw refusal;
  }
});

export const subscribeKreise = createAsyncThunk(
  'kreise/subscribeKreise',
  async ({ kreis, is_subscribed }: { kreis: KreisRecord; is_subscribed: boolean }) => {
    // The call goes by the name, which others may have changed. A circle that was left by an earlier try may be hidden by now.
    const newest = await api.getKreiseById(kreis.id).catch(() => undefined);
    const name = newest?.Data?.name ?? kreis.name ?? '';
    return (await api.subscribeKreise({ name, userid: ownId(), is_subscribed })).Data;
  },
);
export const sendKreiseRequest = createAsyncThunk('kreise/sendKreiseRequest', ({ kreiseId }: { kreiseId: string }) => api.sendKreiseRequest(kreiseId));
export const editKreise = createAsyncThunk(
  'kreise/editKreise',
  async ({ kreiseId, payload }: { kreiseId: string; payload: Parameters<typeof api.editKreise>[1] }, { dispatch }) => {
    const kreis = await api.editKreise(kreiseId, payload);
    if (payload.name) dispatch(nameCircle({ id: kreiseId, name: payload.name }));
    return kreis;
  },
);

export const deleteKreise = createAsyncThunk('kreise/deleteKreise', async ({ kreiseId }: { kreiseId: string }) => {
  await api.deleteKreise(kreiseId);
});

/** Asked for once a circle, whatever comes of it. */
export const getKreiseAdminPermissions = createAsyncThunk(
  'kreise/getKreiseAdminPermissions',
  ({ kreiseId, adminId }: { kreiseId: string; adminId: string }) => api.getKreiseAdminPermissions(kreiseId, adminId),
  { condition: ({ kreiseId }, { getState }) => (getState() as RootState).kreise.loadingKreiseAdminPermissions[kreiseId] === undefined },
);

/** In both lists and on the screen, and no other circle. */
function changeEverywhere(state: KreiseState, id: string, changes: Partial<KreisRecord>) {
  ownKreise.change(state, id, changes);
  otherKreise.change(state, id, changes);
  shownKreis.change(state, id, changes);
}

function takeOut(state: KreiseState, id: string) {
  if (state.ownerKreise.some((each) => each.id === id)) ownKreise.remove(state, id);
  if (state.kreise.some((each) => each.id === id)) otherKreise.remove(state, id);
}

/** The row of a circle that has let the member in, or out, since it was loaded. */
const misplaced = ({ ownerKreise, kreise }: KreiseState, { id, is_subscribed }: KreisRecord) =>
  is_subscribed === undefined ? undefined : (is_subscribed ? kreise : ownerKreise).find((each) => each.id === id);

const count = (state: KreiseState, step: 1 | -1) => {
  if (state.kreiseSubscribedCount !== null) state.kreiseSubscribedCount = Math.max(state.kreiseSubscribedCount + step, 0);
};

/** From the own circles to the others, or back. Two answers may say so: it counts once. */
function move(state: KreiseState, kreis: KreisRecord) {
  const { id, is_subscribed, privacyStatus } = kreis;
  const isMoved = (is_subscribed ? state.ownerKreise : state.kreise).some((each) => each.id === id);
  takeOut(state, id);
  if (is_subscribed) ownKreise.add(state, kreis);
  else if (privacyStatus !== 'private') otherKreise.add(state, kreis);
  if (!isMoved) count(state, is_subscribed ? 1 : -1);
}

const slice = createSlice({
  name: 'kreise',
  initialState,
  reducers: {
    /** A created circle is there at once, first among the own ones. */
    addKreis: (state, { payload }: { payload: KreisRecord; type: string }) => {
      ownKreise.add(state, payload);
      count(state, 1);
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(getUserKreise.pending, (state, { meta: { requestId, arg } }) => {
        if (arg.page === 1) otherKreise.clear(state); // they follow the own ones
        ownKreise.ask(state, requestId, arg.page, arg.query);
      })
      .addCase(getUserKreise.fulfilled, (state, { meta: { requestId, arg }, payload }) => {
        if (state.ownerKreisePaging.awaited !== requestId) return;
        ownKreise.take(state, requestId, { ...payload, replace: payload.page === 1 });
        if (!arg.query.trim()) state.kreiseSubscribedCount = payload.total ?? state.kreiseSubscribedCount;
      })
      .addCase(getUserKreise.rejected, (state, { meta, error }) => ownKreise.fail(state, meta.requestId, error))
      .addCase(getKreise.pending, (state, { meta }) => otherKreise.ask(state, meta.requestId, meta.arg.page))
      .addCase(getKreise.fulfilled, (state, { meta, payload }) => otherKreise.take(state, meta.requestId, { ...payload, replace: payload.page === 1 }))
      .addCase(getKreise.rejected, (state, { meta, error }) => otherKreise.fail(state, meta.requestId, error))

      .addCase(getKreiseById.pending, (state, { meta: { arg } }) => shownKreis.ask(state, arg.id, arg.known))
      .addCase(getKreiseById.fulfilled, (state, { meta: { arg }, payload }) => {
        shownKreis.take(state, arg.id, payload);
        const row = misplaced(state, payload);
        if (row) move(state, { ...row, ...payload });
        changeEverywhere(state, arg.id, payload);
      })
      .addCase(getKreiseById.rejected, (state, { meta, error }) => shownKreis.fail(state, meta.arg.id, error))

      .addCase(subscribeKreise.fulfilled, (state, { meta: { arg }, payload }) => {
        const { id } = arg.kreis;
        const kreis = { ...arg.kreis, ...payload, id, is_subscribed: arg.is_subscribed };
        move(state, kreis);
        changeEverywhere(state, id, kreis);
      })
      .addCase(sendKreiseRequest.fulfilled, (state, { meta, payload }) => changeEverywhere(state, meta.arg.kreiseId, { request: payload._id }))
      .addCase(editKreise.fulfilled, (state, { meta, payload }) => changeEverywhere(state, meta.arg.kreiseId, { ...meta.arg.payload, ...payload }))
      .addCase(deleteKreise.fulfilled, (state, { meta: { arg } }) => {
        takeOut(state, arg.kreiseId);
        count(state, -1);
      })

      .addCase(addNews.fulfilled, (state, { payload }) => {
        for (const post of payload) changeEverywhere(state, circleOf(post) ?? '', { last_post: { content: post.content, time: post.createdAt, sender: post.sender } });
      })

      .addCase(getKreiseAdminPermissions.pending, (state, { meta }) => {
        state.loadingKreiseAdminPermissions[meta.arg.kreiseId] = true;
      })
      .addCase(getKreiseAdminPermissions.fulfilled, (state, { meta, payload }) => {
        if (!payload.permissions) return;
        state.kreiseAdminPermissions[meta.arg.kreiseId] = { permissions: Object.fromEntries(payload.permissions.map((name) => [name, true])) };
      })
      .addCase(getKreiseAdminPermissions.rejected, (state, { meta }) => {
        state.loadingKreiseAdminPermissions[meta.arg.kreiseId] = false;
      }),
});

export const kreise = slice.reducer;
export const { addKreis } = slice.actions;

/** Without the open circle. For `shallowEqual`: a list isn't drawn anew when a circle opens. */
export const selectKreisLists = ({ kreise: { currentKreise: _open, currentKreiseOpening: _opening, ...lists } }: RootState) => lists;

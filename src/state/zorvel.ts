import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { call, put, type ForkEffect } from 'redux-saga/effects';
import { endpoints } from '@/api/endpoints';
import { isRecord, type ResponseEnvelope } from '@/api/ResponseEnvelope';
import type { FoundMember } from '@/api/search';
import * as api from '@/api/zorvel';
import type { ZorvelNameEntry, ZorvelRecord } from '@/api/zorvel';
import { quietly, watchAlways } from './actions/watch';
import { pagesOf } from './lists/pagedList';
import { nothingOpen, openRecordOf, type Opening } from './records/openRecord';

export const shownZorvel = openRecordOf({ record: 'zorvel', opening: 'zorvelOpening' });
/** The members of the open unit who fit the search. */
export const zorvMemberPages = pagesOf({
  items: 'zorvMembers', total: 'zorvMembersTotal', page: 'zorvMembersPage', loading: 'zorvMemberIsLoading', paging: 'zorvMembersPaging', idOf: ({ _id }: FoundMember) => _id,
});

type Members = typeof zorvMemberPages.start;

export interface ZorvelState extends Members {
  zorvelNames: ZorvelNameEntry[] | null;
  zorvelNamesIsLoading: boolean;
  zorvel: ZorvelRecord | null;
  zorvelOpening: Opening;
}

const initialState: ZorvelState = { zorvelNames: null, zorvelNamesIsLoading: false, zorvel: null, zorvelOpening: nothingOpen, ...zorvMemberPages.start };

interface Membership {
  zorvId: string;
  memberId: string;
}

export const getZorvel = createAsyncThunk('zorvel/getZorvel', ({ groupId }: { groupId: string }) => api.getZorvel(groupId));

export const editZorvel = createAsyncThunk('zorvel/editZorvel', ({ id, payload }: { id: string; payload: Partial<ZorvelRecord> }) =>
  api.editZorvel(id, payload));

export const getZorvMembers = createAsyncThunk('zorvel/geZorvMembers', ({ entity, limit, page, query }: { entity: string; limit?: number; page: number; query: string }) =>
  api.getZorvMember(entity, limit, page, query));

/** `member` is the record from the picker, shown at once. */
export const addZorvelMember = createAsyncThunk('zorvel/addZorvelMember', ({ zorvId, memberId }: Membership & { member: FoundMember }) =>
  api.addZorvelMember(zorvId, memberId));

export const removeZorvMember = createAsyncThunk('zorvel/removeZorvMember', async ({ zorvId, memberId }: Membership) => {
  const answer = await api.removeZorvelMember(zorvId, memberId);
  if (answer !== true) throw { message: isRecord(answer) ? answer.Status : undefined }; // a refusal may come as a successful answer
  return memberId;
});

export const zorvSlice = createSlice({
  name: 'zorvel',
  initialState,
  reducers: {
    getZorvelNamesRequest: (state, _guest: PayloadAction<boolean | undefined>) => {
      state.zorvelNamesIsLoading = true;
    },
    getZorvelNamesSuccess: (state, { payload }: PayloadAction<ZorvelNameEntry[]>) => {
      state.zorvelNames = payload;
      state.zorvelNamesIsLoading = false;
    },
    getZorvelNamesFailure: (state, _error: PayloadAction<unknown>) => {
      state.zorvelNamesIsLoading = false;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(getZorvel.pending, (state, { meta: { arg } }) => {
        if (state.zorvelOpening.id !== arg.groupId) zorvMemberPages.clear(state);
        shownZorvel.ask(state, arg.groupId);
      })
      .addCase(getZorvel.fulfilled, (state, { meta, payload }) => shownZorvel.take(state, meta.arg.groupId, payload._id ? payload : null))
      .addCase(getZorvel.rejected, (state, { meta, error }) => shownZorvel.fail(state, meta.arg.groupId, error))
      .addCase(editZorvel.fulfilled, (state, { meta, payload }) => shownZorvel.take(state, meta.arg.id, payload))
      .addCase(getZorvMembers.pending, (state, { meta: { requestId, arg } }) => zorvMemberPages.ask(state, requestId, arg.page, arg.query))
      .addCase(getZorvMembers.fulfilled, (state, { meta: { requestId, arg: { page } }, payload: { list, total } }) =>
        zorvMemberPages.take(state, requestId, { items: list, total, page, replace: page === 1 }))
      .addCase(getZorvMembers.rejected, (state, { meta, error }) => zorvMemberPages.fail(state, meta.requestId, error))
      .addCase(addZorvelMember.fulfilled, (state, { meta: { arg } }) => {
        if (state.zorvelOpening.id === arg.zorvId) zorvMemberPages.add(state, { ...arg.member, charge: undefined }); // the picker's record has the functions of other units
      })
      .addCase(removeZorvMember.fulfilled, (state, { meta, payload }) => {
        if (state.zorvelOpening.id === meta.arg.zorvId) zorvMemberPages.remove(state, payload);
      }),
});

export const zorvel = zorvSlice.reducer;
export const { getZorvelNamesRequest, getZorvelNamesSuccess, getZorvelNamesFailure } = zorvSlice.actions;

export function* getZorvelNamesWorkerSaga({ payload: guest }: ReturnType<typeof getZorvelNamesRequest>) {
  const { Data: names = [] }: ResponseEnvelope<ZorvelNameEntry[]> = yield call(endpoints.getZorvelNames, guest);
  yield put(getZorvelNamesSuccess(names));
}

export const zorvelWatcherSagas: ForkEffect[] = [watchAlways(getZorvelNamesRequest, quietly(getZorvelNamesWorkerSaga, getZorvelNamesFailure))];

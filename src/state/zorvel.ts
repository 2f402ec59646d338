import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { call, put, type ForkEffect } from 'redux-saga/effects';
import { endpoints } from '@/api/endpoints';
import type { ResponseEnvelope } from '@/api/ResponseEnvelope';
import type { ZorvelNameEntry } from '@/api/zorvel';
import { captureException } from '@/platform/crash';
import { watchAlways } from './watch';

export interface ZorvelState {
  /** The names of all organisation units. */
  zorvelNames: ZorvelNameEntry[] | null;
  zorvelNamesIsLoading: boolean;
}

const initialState: ZorvelState = { zorvelNames: null, zorvelNamesIsLoading: false };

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
});

export const zorvel = zorvSlice.reducer;
export const { getZorvelNamesRequest, getZorvelNamesSuccess, getZorvelNamesFailure } = zorvSlice.actions;

/** The names are loaded in advance: a failure shows no message, whoever needs them says himself that they are missing. */
export function* getZorvelNamesWorkerSaga({ payload: guest }: ReturnType<typeof getZorvelNamesRequest>) {
  try {
    const { Data: names = [] }: ResponseEnvelope<ZorvelNameEntry[]> = yield call(endpoints.getZorvelNames, guest);
    yield put(getZorvelNamesSuccess(names));
  } catch (error) {
    captureException(error);
    yield put(getZorvelNamesFailure(error));
  }
}

export const zorvelWatcherSagas: ForkEffect[] = [watchAlways(getZorvelNamesRequest, getZorvelNamesWorkerSaga)];

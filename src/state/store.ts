import { combineReducers, configureStore, Tuple, type Action, type ThunkDispatch } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import createSagaMiddleware from 'redux-saga';
import { all, type ForkEffect } from 'redux-saga/effects';
import { captureException } from '@/platform/crash';
import { common } from './common';
import { response } from './response';
import { serverSlice } from './server';

export const rootReducer = combineReducers({
  response,
  common,
  server: serverSlice,
});

/** Each feature's watchers, in the order in which they start. */
const watcherSagas: ForkEffect[][] = [];

export function* rootSaga() {
  yield all(watcherSagas.flat());
}

const watchers = createSagaMiddleware({ onError: captureException });

export const store = configureStore({
  reducer: rootReducer,
  middleware: (defaults) =>
    new Tuple(
      watchers,
      ...defaults({
        immutableCheck: { warnAfter: 164 },
        // Messages carry buttons and closing actions, requests a callback or what cancels them.
        serializableCheck: { warnAfter: 164, ignoredPaths: ['response'], ignoredActionPaths: ['response', 'callback', 'meta.arg', 'error'] },
      }),
    ),
});
watchers.run(rootSaga);

export type RootState = ReturnType<typeof rootReducer>;
export type AppDispatch = ThunkDispatch<RootState, undefined, Action>;
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();

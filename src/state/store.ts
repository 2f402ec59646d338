import { combineReducers, configureStore, isPlain, type Action, type ThunkAction, type ThunkDispatch } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import createSagaMiddleware from 'redux-saga';
import { all, type ForkEffect } from 'redux-saga/effects';
import { captureException } from '@/platform/device/crash';
import { adsWatcherSagas, advertisement } from './ads/ads';
import { attachments } from './attachments';
import { signingIn } from './auth/auth';
import { authWatcherSagas } from './auth/authWatchers';
import { signingUp } from './auth/registration';
import { chat } from './chat/chat';
import { chatWatcherSagas } from './chat/chatWatchers';
import { comments } from './comments';
import { common } from './common';
import { contacts } from './contacts';
import { keptDrafts } from './drafts/keptDrafts';
import { keepDrafts, writing } from './drafts/writing';
import { events } from './events/events';
import { eventsWatcherSagas } from './events/eventsWatchers';
import { kreise } from './kreise/kreise';
import { likes } from './likes/likes';
import { likesWatcherSagas } from './likes/likesWatchers';
import { media } from './media/media';
import { endUploads } from './media/uploads';
import { mentoring } from './mentoring/mentoring';
import { news } from './news/news';
import { notifications } from './notifications/notifications';
import { requests } from './requests/requests';
import { requestsWatcherSagas } from './requests/requestsWatchers';
import { response } from './response';
import { globalSearchSlice, search } from './search/searchStart';
import { serverSlice } from './server';
import { dropLateAnswers, outlivingSessions, sessionEnded } from './session/session';
import { subscriptions } from './subscriptions';
import { users } from './users/users';
import { profileWatcherSagas } from './users/usersWatchers';
import { votes } from './votes';
import { zorvel, zorvelWatcherSagas } from './zorvel';

const reducers = combineReducers({
  auth: signingIn,
  authSlice: signingUp,
  zorvel,
  response,
  users,
  news,
  advertisement,
  kreise,
  media,
  mentoring,
  comments,
  search,
  events,
  subscriptions,
  attachments,
  contacts,
  requests,
  chat,
  likes,
  votes,
  writing,
  notifications,
  common,
  globalSearch: globalSearchSlice,
  server: serverSlice,
});

export type RootState = ReturnType<typeof reducers>;

type Given = Parameters<typeof reducers>;

const withoutMember = (state: NonNullable<Given[0]>): Given[0] => Object.fromEntries(outlivingSessions.map((part) => [part, state[part]]));

export const rootReducer = (state: Given[0], action: Given[1]) => reducers(state && sessionEnded.match(action) ? withoutMember(state) : state, action);

const watcherSagas: ForkEffect[][] = [
  zorvelWatcherSagas,
  authWatcherSagas,
  profileWatcherSagas,
  adsWatcherSagas,
  likesWatcherSagas,
  eventsWatcherSagas,
  chatWatcherSagas,
  requestsWatcherSagas,
];

export function* rootSaga() {
  yield all(watcherSagas.flat());
}

const watchers = createSagaMiddleware({ onError: captureException });

export const store = configureStore({
  reducer: rootReducer,
  preloadedState: keptDrafts(),
  devTools: false, // they would show every password that is typed
  middleware: (defaults) =>
    defaults({
      immutableCheck: { warnAfter: 164 },
      // Messages hold buttons and functions, requests a callback or an AbortController.
      serializableCheck: { warnAfter: 164, isSerializable: (value: unknown) => isPlain(value) || value instanceof Date, ignoredPaths: ['response'], ignoredActionPaths: ['response', 'callback', 'meta.arg', 'error', 'user', 'fields', 'changes', 'mailingNotifyOptions'] },
    }).prepend(dropLateAnswers, endUploads, watchers).concat(keepDrafts),
});
watchers.run(rootSaga);

export type AppDispatch = ThunkDispatch<RootState, undefined, Action>;
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, Action>;
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();

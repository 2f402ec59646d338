import { call, delay, put, putResolve, race, take, type ForkEffect } from 'redux-saga/effects';
import { endpoints } from '@/api/endpoints';
import { isUnanswered } from '@/api/noAnswer';
import type { AcceptedAnswer, ResponseEnvelope } from '@/api/ResponseEnvelope';
import type { UserProfile } from '@/api/UserProfile';
import { navigationService } from '@/navigation/navigationService';
import { captureException, isFault, leaveBreadcrumb } from '@/platform/device/crash';
import { saveCredentials } from '@/platform/storage/credentials';
import { storage } from '@/platform/storage/storage';
import { answered, watchAlways } from '@/state/actions/watch';
import { getNewsList, getPinnedPosts } from '@/state/news/news';
import { reasonOf } from '@/state/reasonOf';
import { showResponse } from '@/state/response';
import { startMemberRequests } from '@/state/session/memberRequests';
import { notificationsUnsubscribe } from '@/state/session/pushRegistration';
import { loadRealtime, signInFirebase, signOutFirebase } from '@/state/session/realtimeSession';
import { clearLastSession, closeSession, draftsGivenUp, openSession, sessionEnded } from '@/state/session/session';
import { getOwnerProfileSuccess } from '@/state/users/usersActions';
import { keepLanguage } from '@/texts/storedLanguage';
import * as auth from './authActions';
import { setPassword } from './setPassword';

export function* resetPasswordWorkerSaga({ email }: ReturnType<typeof auth.resetPasswordRequest>) {
  // The sign-in may still hold the address as it was mistyped at first.
  const onClick = () => navigationService.leaveFor('SignIn', { email });
  try {
    const { Status: message }: ResponseEnvelope = yield call(endpoints.resetPassword, email);
    yield put(auth.resetPasswordSuccess());
    yield put(showResponse({ message, onClick }));
  } catch (error) {
    captureException(error);
    yield put(auth.resetPasswordFailure(error));
    yield put(showResponse({ message: reasonOf(error), onClick }));
  }
}

let leaving: string | undefined;

/** Several expired requests ask at once: the first one does it. */
export function* signOutWorkerSaga({ reason }: ReturnType<typeof auth.signOutRequest>) {
  const token = storage.getString('token');
  if (token && token === leaving) return;
  leaving = token;
  const asked = Date.now();
  yield call(notificationsUnsubscribe);
  leaving = undefined;
  const isReplaced = storage.getString('token') !== token;
  if (!isReplaced) closeSession();
  yield put(auth.signOutSuccess());
  if (isReplaced) return;
  if (reason !== 'expired') yield put(draftsGivenUp());
  signOutFirebase().catch(captureException);
  // Clears the state only once the screens are gone that show it.
  yield delay(Math.max(0, asked + 1000 - Date.now()));
  yield put(clearLastSession());
}

/** The documents screen follows the feed, whose first page may hold pinned posts or ordinary ones. */
function* openAfterFeed(preopenedUri: string) {
  const feedStands = take([getNewsList.fulfilled.type, getPinnedPosts.fulfilled.type]);
  const { page }: { page?: unknown } = yield race({ page: feedStands, over: take([auth.signOutRequest.type, sessionEnded.type]) });
  if (page) navigationService.navigate('Documents', { preopenedUri });
}

/** Both the back end and the realtime database have to agree before anything is stored. */
export function* signInWorkerSaga({ email, password, redirectTo }: ReturnType<typeof auth.signInRequest>) {
  loadRealtime().catch(() => {});
  const { Data: user, Token: token }: AcceptedAnswer<UserProfile> = yield call(endpoints.signIn, email, password);
  if (!token) throw new Error('The sign-in was accepted without a session.');
  yield call(signInFirebase, email, password);
  if (!user.firebaseID) console.warn('Failed to log in firebase!');
  if (storage.getString('token')) yield call(notificationsUnsubscribe);

  yield put(openSession({ token, userID: user._id, firebaseID: user.firebaseID }));
  leaveBreadcrumb('auth', `Authenticated user's id: ${user.firebaseID}`);
  yield put(getOwnerProfileSuccess(user));
  keepLanguage(user);
  saveCredentials({ email, password }).catch(captureException);
  yield put(auth.signInSuccess());
  yield put(startMemberRequests());
  if (redirectTo) yield* openAfterFeed(redirectTo);
}

export function* updatePasswordWorkerSaga({ token, newPassword, email }: ReturnType<typeof auth.updatePasswordRequest>) {
  try {
    const { Status: message }: ResponseEnvelope = yield putResolve(
      setPassword(`password/${token}`, { email, password: newPassword }, () => endpoints.updatePassword(token, newPassword)),
    );
    yield put(auth.updatePasswordSuccess());
    yield put(showResponse({ message }));
    try {
      yield putResolve(answered(auth.signInRequest(email, newPassword)));
    } catch (error) {
      // The link is used up: whoever doesn't get in has to know that the new password counts already.
      yield put(showResponse({ message: [message, reasonOf(error)].filter(Boolean).join('\n\n') }, 'SignIn'));
    }
  } catch (error) {
    captureException(error);
    yield put(auth.updatePasswordFailure());
    // Unless it was refused, a link is as good as before.
    const isRefused = !isUnanswered(error) && !isFault(error);
    yield put(isRefused ? showResponse({ message: 'Link expired. Request a new password change.' }, 'SignIn') : showResponse(error));
  }
}

export const authWatcherSagas: ForkEffect[] = [
  watchAlways(auth.resetPasswordRequest, resetPasswordWorkerSaga),
  watchAlways(auth.signOutRequest, signOutWorkerSaga),
  watchAlways(auth.signInRequest, signInWorkerSaga, auth.signInFailure),
  watchAlways(auth.updatePasswordRequest, updatePasswordWorkerSaga),
];

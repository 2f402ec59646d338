import { call, put, putResolve, select, type ForkEffect } from 'redux-saga/effects';
import { endpoints } from '@/api/endpoints';
import { setKreiseSettings } from '@/api/kreise';
import { isUnanswered } from '@/api/noAnswer';
import { getCookies, updateProfileBasic } from '@/api/profile';
import type { AcceptedAnswer, ResponseEnvelope } from '@/api/ResponseEnvelope';
import { trimValues } from '@/api/trimValues';
import type { MailingNotifyOptions, UserProfile } from '@/api/UserProfile';
import { captureException } from '@/platform/device/crash';
import { storage } from '@/platform/storage/storage';
import { inTurn } from '@/state/actions/inTurn';
import { watch } from '@/state/actions/watch';
import { setPassword } from '@/state/auth/setPassword';
import { profileOf } from '@/state/mentoring/profile';
import { showResponse } from '@/state/response';
import type { RootState } from '@/state/store';
import type { LanguageDictionary } from '@/texts/LanguageDictionary';
import { keepLanguage } from '@/texts/storedLanguage';
import { loadDictionary } from '@/texts/textCatalogue';
import { followOwnRecord } from './followOwnRecord';
import { renewOwnRecord } from './renewOwnRecord';
import { selectUser } from './users';
import * as users from './usersActions';

/** One after another: else each save would send the record without what the others have just stored. */
const saving = <Request>(worker: (request: Request) => Generator) =>
  function* (request: Request) {
    try {
      yield* inTurn('own record', worker(request));
    } catch (failure) {
      yield put(renewOwnRecord()); // without an answer it may be stored
      throw failure;
    }
  };

const madeOf = <Fields extends object>(own: UserProfile, change: users.Change<Fields>) => (typeof change === 'function' ? change(own) : change);

/** The newest own record. An answer that a change has overtaken would undo it. */
function* loadOwnRecord(): Generator<unknown, UserProfile, unknown> {
  const before = (yield select(selectUser)) as UserProfile | null;
  const { Data: user } = (yield call(endpoints.getOwnerProfile)) as AcceptedAnswer<UserProfile>;
  if (before !== (yield select(selectUser))) return yield* loadOwnRecord();
  if (before) yield put(followOwnRecord(before, user));
  return user;
}

function* takeOwnRecord() {
  const user = yield* loadOwnRecord();
  const before: UserProfile | null = yield select(selectUser);
  keepLanguage(user);
  // The chat needs it, and the answer to a registration lacks it.
  if (user.firebaseID) storage.set('firebaseID', user.firebaseID);
  if (user.askForBirthday && !before) {
    const message = 'Bitte überprüfe, ob dein Geburtstag korrekt gesetzt ist. Diese Nachricht verschwindet, wenn du dein Profil speicherst.';
    yield put(showResponse({ title: 'Geburtstag prüfen', message }, 'Profile'));
  }
  yield put(users.getOwnerProfileSuccess(user));
  if (user.cookie) getCookies(user.cookie).catch(captureException);
}

export function* getOwnerProfileWorkerSaga({ quiet }: ReturnType<typeof users.getOwnerProfileRequest>) {
  try {
    yield* takeOwnRecord();
  } catch (error) {
    if (!quiet && !isUnanswered(error)) throw error; // else it is asked for again
    captureException(error);
    yield put(users.getOwnerProfileFailure(error));
  }
}

/** Whoever has gone on to another member hears no more of this one. */
export function* getUserProfileWorkerSaga({ id }: ReturnType<typeof users.getUserProfileRequest>) {
  try {
    const { Data: user }: AcceptedAnswer<UserProfile> = yield call(endpoints.getUserProfile, id);
    yield put(users.getUserProfileSuccess(user, id));
  } catch (error) {
    const { users: { currentUser, currentUserOpening } }: RootState = yield select();
    captureException(error);
    yield put(users.getUserProfileFailure(error, id));
    if (currentUser && currentUserOpening.id === id) yield put(showResponse(error)); // else the page itself says why it has no record
  }
}

export function* clearUserWorkerSaga() {
  yield put(users.clearUserSuccess());
}

export function* editOwnerAvatarWorkerSaga({ fullphoto, photo }: ReturnType<typeof users.editOwnerAvatarRequest>) {
  const { Data: stored }: AcceptedAnswer<string> = yield call(endpoints.editOwnerAvatar, fullphoto, photo);
  yield put(users.editOwnerAvatarSuccess(stored));
}

export function* updateUserWorkerSaga({ user: part, withoutMessage, notices }: ReturnType<typeof users.updateUserRequest>) {
  const own = yield* loadOwnRecord(); // the whole record is sent: an old one would undo what others have saved
  const record = trimValues({ ...own, ...madeOf(own, part), password: '' });
  const answer: AcceptedAnswer<UserProfile> = yield call(endpoints.updateUser, record);
  yield put(users.updateUserSuccess(answer.Data));
  keepLanguage(answer.Data);
  if (withoutMessage) return;
  const { responseHandler }: LanguageDictionary = yield call(loadDictionary, record.language ?? 'GER');
  const refused = (answer.InvalidZorvel ?? []).map((name) => `"${name}"`).join(', ');
  const text = refused ? `${responseHandler.profileUpdatedZorvelError} ${refused} ` : answer.Status;
  yield put(showResponse({ message: [text, ...notices].join('\n\n') }));
}

export function* updateBasicDataWorkerSaga({ fields }: ReturnType<typeof users.updateBasicDataRequest>) {
  const changes = typeof fields === 'function' ? fields(yield* loadOwnRecord()) : fields;
  const stored: UserProfile = yield call(updateProfileBasic, trimValues(changes));
  const user: UserProfile | null = yield select(selectUser);
  if (user) yield put(followOwnRecord(user, { ...user, ...stored }));
  yield put(users.updateUserSuccess({ ...user, ...changes, ...stored }));
}

/** What a call of its own has stored goes into the own record as it is by now, which is then loaded anew. */
function* changeOwnRecord(change: (user: UserProfile) => Partial<UserProfile>) {
  const user: UserProfile | null = yield select(selectUser);
  if (!user) return;
  yield put(users.updateUserSuccess({ ...user, ...change(user) }));
  yield put(renewOwnRecord());
}

export function* changeMentoringWorkerSaga({ name, changes }: ReturnType<typeof users.changeMentoringRequest>) {
  const own = yield* loadOwnRecord();
  const profile = { ...profileOf(own), ...madeOf(own, changes) };
  yield call(endpoints[name], profile);
  yield* changeOwnRecord(() => profile);
}

export function* changeKreiseSettingsWorkerSaga({ kreiseId, key, value }: ReturnType<typeof users.changeKreiseSettingsRequest>) {
  const isMute = typeof value === 'number';
  yield isMute ? call(setKreiseSettings, value, kreiseId, key) : call(setKreiseSettings, 0, kreiseId, key, value);
  const stored = isMute ? new Date(Date.now() + value * 30.5 * 86_400_000).toISOString() : value;
  yield* changeOwnRecord(({ kreiseSettings }) => ({ kreiseSettings: { ...kreiseSettings, [kreiseId]: { ...kreiseSettings?.[kreiseId], [key]: stored } } }));
}

export function* updateUserPasswordWorkerSaga({ payload }: ReturnType<typeof users.updateUserPasswordRequest>) {
  const user: UserProfile | null = yield select(selectUser);
  const credentials = { email: user?.email ?? '', password: payload.newPassword };
  const { Status: message }: ResponseEnvelope = yield putResolve(setPassword('password', credentials, () => endpoints.updateUserPassword(payload)));
  yield put(users.updateUserPasswordSuccess());
  yield put(showResponse({ message }, 'Profile'));
}

export function* updateUserNotificationsWorkerSaga({ mailingNotifyOptions }: ReturnType<typeof users.updateUserNotificationsRequest>) {
  const { Data: stored }: AcceptedAnswer<MailingNotifyOptions> = yield call(endpoints.updateUserNotifications, madeOf(yield* loadOwnRecord(), mailingNotifyOptions));
  yield put(users.updateUserNotificationsSuccess(stored));
  const { responseHandler }: LanguageDictionary = yield call(loadDictionary);
  yield put(showResponse({ message: responseHandler.profileUpdated }));
}

export const profileWatcherSagas: ForkEffect[] = [
  watch(users.getOwnerProfileRequest, getOwnerProfileWorkerSaga, users.getOwnerProfileFailure),
  watch(users.getUserProfileRequest, getUserProfileWorkerSaga),
  watch(users.clearUserRequest, clearUserWorkerSaga),
  watch(users.editOwnerAvatarRequest, saving(editOwnerAvatarWorkerSaga), users.editOwnerAvatarFailure),
  watch(users.updateUserRequest, saving(updateUserWorkerSaga), users.updateUserFailure),
  watch(users.updateBasicDataRequest, saving(updateBasicDataWorkerSaga), users.updateUserFailure),
  watch(users.changeMentoringRequest, saving(changeMentoringWorkerSaga), users.updateUserFailure),
  watch(users.changeKreiseSettingsRequest, saving(changeKreiseSettingsWorkerSaga), users.updateUserFailure),
  watch(users.updateUserPasswordRequest, updateUserPasswordWorkerSaga, users.updateUserPasswordFailure),
  watch(users.updateUserNotificationsRequest, saving(updateUserNotificationsWorkerSaga), users.updateUserNotificationsFailure),
];

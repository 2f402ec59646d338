import { createAction, isRejected, type Action, type Middleware } from '@reduxjs/toolkit';
import { isLeftBehind } from '@/api/noAnswer';
import { forgetMember } from '@/platform/device/crash';
import { forgetNotifications } from '@/platform/device/push';
import { storage } from '@/platform/storage/storage';
import type { AppThunk } from '@/state/store';
import { storageFull } from '@/texts/sentences/storageFull';
import { currentDictionary } from '@/texts/textCatalogue';

/** Resets the parts of the state that belong to the member. */
export const sessionEnded = createAction('session/ended');

/** Whoever signs out leaves no drafts. When a session expires, they stay for the same member. */
export const draftsGivenUp = createAction('session/draftsGivenUp');

/** The owner of the drafts, also before the next sign-in. */
export const writerId = () => storage.getString('userID') ?? storage.getString('draftsOf');

let dataIsLeft = false;

/** Signs out on the device. The member's data in the state goes a moment later, by `clearLastSession`. */
export function closeSession() {
  const member = storage.getString('userID');
  storage.delete('showMapAlert');
  storage.delete('userID');
  storage.delete('token');
  storage.delete('firebaseID');
  if (member) storage.set('draftsOf', member);
  forgetMember();
  dataIsLeft = true;
}

/** Called only after the token is gone: a screen that is still signed in would load the data again. */
export const clearLastSession = (): AppThunk => (dispatch) => {
  if (!dataIsLeft) return;
  dataIsLeft = false;
  dispatch(sessionEnded());
  forgetNotifications();
};

interface Session {
  token: string;
  userID: string;
  firebaseID?: string;
}

/** Clears the last member's data in the same step, so that the next one sees nothing of it. The token comes last, since it opens the screens. */
export const openSession = ({ token, userID, firebaseID }: Session): AppThunk => (dispatch) => {
  if (storage.getString('token')) closeSession();
  dispatch(clearLastSession());
  if (writerId() !== userID) dispatch(draftsGivenUp());
  try {
    storage.set('userID', userID);
    if (firebaseID) storage.set('firebaseID', firebaseID);
    storage.set('token', token);
  } catch {
    closeSession();
    throw { message: storageFull[currentDictionary().key] };
  }
};

/** The parts of the state that don't end with the session: those of the device and the association, and drafts. */
export const outlivingSessions = ['auth', 'authSlice', 'response', 'common', 'server', 'writing', 'media'] as const;

const isForEveryone = ({ type }: Action) => outlivingSessions.some((part) => type.startsWith(`${part}/`));

/** A request of a member who has signed out since fails unseen, unless its answer is for everybody. */
export const dropLateAnswers: Middleware = () => (next) => (action) =>
  isRejected(action) && isLeftBehind(action.error) && !isForEveryone(action) ? action : next(action);

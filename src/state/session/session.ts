import { createAction, isRejected, type Action, type Middleware } from '@reduxjs/toolkit';
import { isLeftBehind } from '@/api/noAnswer';
import { forgetMember } from '@/platform/device/crash';
import { forgetNotifications } from '@/platform/device/push';
import { storage } from '@/platform/storage/storage';
import type { AppThunk } from '@/state/store';
import { storageFull } from '@/texts/sentences/storageFull';
import { currentDictionary } from '@/texts/textCatalogue';

/** The root reducer answers with the initial state of everything that was loaded for the member. */
export const sessionEnded = createAction('session/ended');

/** Whoever signs out leaves no drafts. A session that ends by itself leaves them, and their files, to the same member. */
export const draftsGivenUp = createAction('session/draftsGivenUp');

/** Whose the drafts are: also those that wait for the next sign-in. */
export const writerId = () => storage.getString('userID') ?? storage.getString('draftsOf');

let dataIsLeft = false;

/** Signed out from here on. What was loaded for the member goes a moment later, with `clearLastSession`. */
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

/** Only ever after the keys are gone: an emptied screen that is still signed in would load the member's data again. */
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

/**
 * Nothing of one member is seen by the next: whatever is left of the last session goes first, in the same step. The token comes
 * last, since it opens the screens.
 */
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

/**
 * The parts of the state that belong to the device or the association, and what members write. Everything else ends with the
 * session.
 */
export const outlivingSessions = ['auth', 'authSlice', 'response', 'common', 'server', 'writing', 'media'] as const;

const isForEveryone = ({ type }: Action<string>) => outlivingSessions.some((part) => type.startsWith(`${part}/`));

/** What somebody has asked who has left since fails only for what is everybody's. */
export const dropLateAnswers: Middleware = () => (next) => (action) =>
  isRejected(action) && isLeftBehind(action.error) && !isForEveryone(action) ? action : next(action);

import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { deleteOwnerProfile } from '@/api/account';
import { captureException } from '@/platform/device/crash';
import { forgetCredentials } from '@/platform/storage/credentials';
import { storage } from '@/platform/storage/storage';
import { forgetAllUnsentOf } from '@/state/chat/unsent';
import type { AppThunk } from '@/state/store';
import * as actions from './authActions';

export interface AuthState {
  authIsLoading: boolean;
}

const running = isAnyOf(actions.signInRequest, actions.signOutRequest, actions.resetPasswordRequest, actions.updatePasswordRequest);
const succeeded = isAnyOf(actions.signInSuccess, actions.signOutSuccess, actions.resetPasswordSuccess, actions.updatePasswordSuccess);
const failed = isAnyOf(actions.signInFailure, actions.resetPasswordFailure, actions.updatePasswordFailure);

export const signingIn = createReducer<AuthState>({ authIsLoading: false }, (builder) =>
  builder.addMatcher(running, () => ({ authIsLoading: true })).addMatcher(isAnyOf(succeeded, failed), () => ({ authIsLoading: false })),
);

/** Rejects with the back end's reason; the member is then still signed in. */
export const deleteAccount =
  (feedback: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await deleteOwnerProfile(feedback);
    await forgetCredentials().catch(captureException);
    forgetAllUnsentOf(storage.getString('firebaseID') ?? '');
    dispatch(actions.signOutRequest());
  };

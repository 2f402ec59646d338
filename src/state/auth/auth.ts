import { createReducer, isAnyOf } from '@reduxjs/toolkit';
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

/** What the deletion of the account is sent and kept under, see `sendOnce`. */
export const deletion = 'account/deletion';

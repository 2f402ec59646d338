import { classicAction, failureOf } from '@/state/actions/classicAction';

/** `redirectTo` is a document to open after the sign-in. */
export const signInRequest = classicAction('SIGN_IN_REQUEST', (email: string, password: string, redirectTo?: string) => ({ email, password, redirectTo }));
export const signInSuccess = classicAction('SIGN_IN_SUCCESS');
export const signInFailure = failureOf('SIGN_IN_FAILURE');

/** Signs the member out, and clears all that is his. Drafts stay when the session has "expired". */
export const signOutRequest = classicAction('SIGN_OUT_REQUEST', (reason?: 'expired') => ({ reason }));
export const signOutSuccess = classicAction('SIGN_OUT_SUCCESS');

export const resetPasswordRequest = classicAction('RESET_PASSWORD_REQUEST', (email: string) => ({ email }));
export const resetPasswordSuccess = classicAction('RESET_PASSWORD_SUCCESS');
export const resetPasswordFailure = failureOf('RESET_PASSWORD_FAILURE');

/** `token` and `email` come from the mailed link. */
export const updatePasswordRequest = classicAction('UPDATE_PASSWORD_REQUEST', (token: string, newPassword: string, email: string) => ({
  token,
  newPassword,
  email,
}));
export const updatePasswordSuccess = classicAction('UPDATE_PASSWORD_SUCCESS');
export const updatePasswordFailure = classicAction('UPDATE_PASSWORD_FAILURE');

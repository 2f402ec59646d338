import type { KreisNotificationKey } from '@/api/kreise';
import type { MentoringProfile } from '@/api/mentoring';
import type { PasswordChange } from '@/api/profile';
import type { MailingNotifyOptions, ProfileChanges, UserProfile } from '@/api/UserProfile';
import { classicAction, failureOf } from '@/state/actions/classicAction';

/** `quiet` shows no message after a failure, and leaves the present record usable. */
export const getOwnerProfileRequest = classicAction('GET_OWNER_PROFILE_REQUEST', (id: string, quiet = false) => ({ id, quiet }));
export const getOwnerProfileSuccess = classicAction('GET_OWNER_PROFILE_SUCCESS', (user: UserProfile) => ({ user }));
export const getOwnerProfileFailure = failureOf('GET_OWNER_PROFILE_FAILURE');

/** `known` is the record as a list has it, shown until the answer is there. */
export const getUserProfileRequest = classicAction('GET_USER_PROFILE_REQUEST', (id: string, known?: UserProfile) => ({ id, known }));
export const getUserProfileSuccess = classicAction('GET_USER_PROFILE_SUCCESS', (user: UserProfile, id: string) => ({ user, id }));
export const getUserProfileFailure = classicAction('GET_USER_PROFILE_FAILURE', (error: unknown, id: string) => ({ error, id }));

export const editOwnerAvatarRequest = classicAction('EDIT_OWNER_AVATAR_REQUEST', (fullphoto: string, photo: string) => ({ fullphoto, photo }));
export const editOwnerAvatarSuccess = classicAction('EDIT_OWNER_AVATAR_SUCCESS', (photo: string) => ({ photo }));
export const editOwnerAvatarFailure = failureOf('EDIT_OWNER_AVATAR_FAILURE');

/** What a save changes: fields of the own record, or what it makes of the newest one, which others may have changed. */
export type Change<Fields extends object> = Fields | ((own: UserProfile) => Fields);

/** Stores a part of the own record. `notices` are shown below the answer's text. */
export const updateUserRequest = classicAction('UPDATE_USER_REQUEST', (user: Change<ProfileChanges>, withoutMessage = false, notices: string[] = []) => ({
  user,
  withoutMessage,
  notices,
}));
export const updateUserSuccess = classicAction('UPDATE_USER_SUCCESS', (user: UserProfile) => ({ user }));
export const updateUserFailure = failureOf('UPDATE_USER_FAILURE');

/** Some fields need a confirmation by mail first. The answer names them in `unverifiedFields`. */
export const updateBasicDataRequest = classicAction('UPDATE_BASIC_DATA_REQUEST', (fields: Change<Partial<UserProfile>>) => ({ fields }));

type MentoringCall = 'mentoringUpdateProfile' | 'mentoringDeleteProfile' | 'becomeMentor' | 'becomeMentee';
/** The mentoring programme stores its part of the own record by calls of its own. Fields that `changes` leaves out stay. */
export const changeMentoringRequest = classicAction('CHANGE_MENTORING_REQUEST', (name: MentoringCall, changes: Change<Partial<MentoringProfile>>) => ({ name, changes }));

/** Sets how a circle notifies the member. A number mutes it for so many months. */
export const changeKreiseSettingsRequest = classicAction('CHANGE_KREISE_SETTINGS_REQUEST', (kreiseId: string, key: KreisNotificationKey, value: string | number) => ({
  kreiseId,
  key,
  value,
}));

export const updateUserPasswordRequest = classicAction('UPDATE_USER_PASSWORD_REQUEST', (payload: PasswordChange) => ({ payload }));
export const updateUserPasswordSuccess = classicAction('UPDATE_USER_PASSWORD_SUCCESS');
export const updateUserPasswordFailure = classicAction('UPDATE_USER_PASSWORD_FAILURE');

export const updateUserNotificationsRequest = classicAction('UPDATE_USER_NOTIFICATIONS_REQUEST', (mailingNotifyOptions: Change<MailingNotifyOptions>) => ({ mailingNotifyOptions }));
export const updateUserNotificationsSuccess = classicAction('UPDATE_USER_NOTIFICATIONS_SUCCESS', (mailingNotifyOptions: MailingNotifyOptions) => ({ mailingNotifyOptions }));
export const updateUserNotificationsFailure = failureOf('UPDATE_USER_NOTIFICATIONS_FAILURE');

export const clearUserRequest = classicAction('CLEAR_USER_REQUEST');
export const clearUserSuccess = classicAction('CLEAR_USER_SUCCESS');
export const clearCurrentUser = classicAction('CLEAR_CURRENT_USER');

import { environment } from '@/platform/environment';
import { joinAddress, path } from './address';
import { client, type RequestOptions } from './client';
import { authHeader, directList, directRequest } from './directRequest';
import type { MailingNotifyOptions, ProfileChanges, UserProfile } from './UserProfile';

export interface PasswordChange {
  currentPassword: string;
  newPassword: string;
}

export const getOwnerProfile = () => directRequest<UserProfile>('GET', '/v2/profile/me', { timeout: 20000 });

/** Both pictures are "data:" addresses. The second one is a square. `Data` is the stored `photo`. */
export const editOwnerAvatar = (fullphoto: string, photo: string) =>
  directRequest<string>('POST', '/v2/profile/avatar', { body: { fullphoto, photo, awsUpload: true } });

export const getUserProfile = (userId: string) => directRequest<UserProfile>('GET', path`/v2/userprofile/${userId}`);

export const updateUser = (user: ProfileChanges) => directRequest<UserProfile>('POST', '/v4/profile', { body: user });

export const updateUserPassword = (change: PasswordChange) => directRequest('PATCH', '/v4/profile/password', { body: change });

export const updateUserNotifications = (options: MailingNotifyOptions) =>
  directRequest<MailingNotifyOptions>('POST', '/v4/profile/mailNotifications', { body: options });

/** `ids` are those of the realtime database. */
export const getUsersByIds = (ids: string[]) => directList<UserProfile>('POST', '/v2/profileByuid', { body: ids });

/** Sends only the changed fields, and returns the whole own record. */
export const updateProfileBasic = (fields: Partial<UserProfile> | Record<string, unknown>, options?: RequestOptions) =>
  client.patch<UserProfile>('/v2/profile/basic', fields, options);

export const hideConfirmation = (field: string) => client.put<unknown>(path`/v2/profile/hide-confirmation/${field}`);

export const shownConfirmation = (field: string) => client.put<unknown>(path`/v2/profile/shown-confirmation/${field}`, undefined, { quiet: true });

/** Tells the operator's cookie service that the member is here. Its failures are no concern of members. */
export async function getCookies(value: string) {
  if (environment.COOKIE_SERVICE) await fetch(joinAddress(environment.COOKIE_SERVICE, '/', { value }), { headers: await authHeader() });
}

import { path } from './address';
import { client } from './client';
import { directRequest } from './directRequest';
import type { UserProfile } from './UserProfile';

/** What the registration form sends, as it stands. */
export interface SignUpData {
  name: string;
  lastname: string;
  email: string;
  emailRepeat: string;
  password: string;
  mobilfunknummer?: string;
  street?: string;
  postcode?: string;
  wohnort?: string;
  country?: string;
  birthday?: string;
  beruf?: string;
  /** Only of those who register with a code. */
  invitationCode?: string;
  /** The chosen organisation units of those who register without one. */
  zorv?: { _id: string; zorvelname: string }[];
  memberId?: string;
  isGuest: boolean;
  language: string;
}

export const signIn = (email: string, password: string) =>
  directRequest<UserProfile>('POST', '/login', { body: { email, password }, withoutSession: true });

/** Whoever is signed in at once gets a token, and the new member's id as `Data`. */
type Registered = { Token?: string; Data?: string } | undefined;

export const signUpWithCode = (data: SignUpData) => client.post<Registered>('/v2/register', data);
export const signUpWithoutCode = (data: SignUpData) => client.post<Registered>('/register', data);

/** A true `user` means that the address is registered already. */
export const checkEmail = (email: string) => client.get<{ user?: boolean }>('/check-email', { query: { email }, quiet: true });

export const resetPassword = (email: string, use_ssl = 1) =>
  directRequest('POST', '/v4/forgotpass', { body: { email, use_ssl }, withoutSession: true });

/** The token is the one of the mailed link. */
export const updatePassword = (token: string, newPassword: string) =>
  directRequest('POST', path`/v4/checkpasstoken/${token}`, { body: { newPassword }, withoutSession: true });

export const deleteOwnerProfile = (feedback: string) => directRequest('DELETE', '/v2/profile', { body: { feedback } });

/** `Data` opens the realtime database. */
export const getCustomFirebaseToken = () => directRequest<string>('GET', '/v2/customtoken', { timeout: 20000 });

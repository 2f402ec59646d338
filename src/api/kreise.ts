import { path } from './address';
import type { AttachmentRecord } from './AttachmentRecord';
import { client, patient } from './client';
import { directList, directRequest } from './directRequest';
import { unlessGone } from './gone';
import type { MemberLine } from './PostRecord';
import type { UserProfile } from './UserProfile';

/** The back end leaves out empty fields. */
export interface KreisRecord {
  id: string;
  name?: string;
  description?: string;
  sm_num?: number;
  /** "request" lets people join when an administrator agrees. Any other value but "private" is open. */
  privacyStatus?: string;
  /** Whoever leaves the circle can't join again by himself. */
  is_private?: boolean;
  is_subscribed?: boolean;
  allowUnsubscribe?: boolean;
  photo?: string | AttachmentRecord | AttachmentRecord[];
  last_post?: { content?: string; time?: string; sender?: MemberLine };
  request?: string;
  admins?: MemberLine[];
  creator?: string;
  onlyAdminsPost?: boolean;
  /** Apply to members who have chosen nothing. "always_on" leaves no choice. */
  notificationSettings?: Partial<Record<KreisNotificationKey, string | boolean>>;
  /** The circle's unit. Its members can't leave the circle. */
  zorvelname?: string;
}

export type KreisNotificationKey = 'push' | 'email' | 'newUser' | 'statistic';

export interface KreisAdminPermissions {
  /** Names such as "DELETE_POSTS". */
  permissions: Partial<Record<string, true>>;
}

export const getKreiseById = (kreiseId: string) => directRequest<KreisRecord>('GET', path`/v2/kreisebyid/${kreiseId}`);

/** `Total` is the number of own circles. */
export const getUserKreise = (userId: string, page: number, limit: number, query = '') =>
  directList<KreisRecord>('GET', path`/v3/kreise/${userId}`, { query: { page, limit, query: query || undefined } });
/** The circles whose members can be invited to events, if `isPostAllowed`. */
export const getKreiseForEvents = async (userId: string) => {
  const kreise = await client.getList<KreisRecord & { _id?: string; isPostAllowed?: boolean }>(path`/v3/kreise/${userId}`, { query: { event: true } });
  return kreise.map((kreis) => ({ ...kreis, name: kreis.name ?? '', _id: kreis._id ?? kreis.id }));
};
export const getKreise = (skip: number, limit: number) => directList<KreisRecord>('GET', path`/v3/kreise/${skip}/${limit}`);
export const searchKreise = (name: string, skip: number, limit: number) =>
  directList<KreisRecord>('GET', path`/v3/kreise/${skip}/${limit}`, { query: { name } });

/** Joins or leaves a circle. `Data` is the changed circle. */
export const subscribeKreise = (body: { name: string; userid: string; is_subscribed: boolean }) =>
  directRequest<KreisRecord>('POST', '/v2/kreise/subscribe', { body });
export const sendKreiseRequest = (targetId: string) => client.post<{ _id: string; target: string }>('/request/kreise', { targetId });

export const getKreiseSubscribers = (kreiseName: string, page: number, limit: number) =>
  directRequest<{ data: { id?: UserProfile }[]; total: number }>('GET', path`/v2/kreise/subscribers/${kreiseName}/${page}/${limit}`);

/** Adds the creator as a member. The answer names the circle by `_id`. */
export const createKreise = (kreise: { name: string; description: string; members: string[] }) => client.post<{ _id: string }>('/v2/kreise', kreise, patient);
export const editKreise = (kreiseId: string, changes: Pick<KreisRecord, 'name' | 'description' | 'photo'>) =>
  client.put<KreisRecord>(path`/v2/kreise/${kreiseId}`, changes);
export const deleteKreise = (kreiseId: string) => client.delete<unknown>(path`/v2/kreise/${kreiseId}`).catch(unlessGone);

/** `adminId` is the own id. */
export const addUserToKreise = (kreiseId: string, userId: string, adminId: string) =>
  client.post<unknown>(path`/v2/kreise/${kreiseId}/members/${userId}`, undefined, { query: { exclude: adminId } });
export const removeUserFromKreise = (kreiseId: string, userId: string) => client.delete<unknown>(path`/v2/kreise/${kreiseId}/members/${userId}`);
export const addAdminToKreise = (kreiseId: string, userId: string) => client.post<unknown>(path`/v2/kreise/${kreiseId}/admin/${userId}`);
export const removeAdminFromKreise = (kreiseId: string, userId: string) => client.delete<unknown>(path`/v2/kreise/${kreiseId}/admin/${userId}`);

export const getKreiseAdminPermissions = (kreiseId: string, adminId: string) =>
  client.get<{ permissions?: string[] }>(path`/v2/kreise/${kreiseId}/admin/${adminId}/permissions`, { quiet: true });

/** Mutes a circle for `period` months. With 0, `type` is the member's choice. */
export const setKreiseSettings = (period: number, kreiseId: string, key: KreisNotificationKey, type?: string) =>
  client.patch<unknown>('/v2/profile/kreiseSettings', { period, kreiseId, key, type });

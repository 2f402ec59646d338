import { path } from './address';
import { client, type RequestOptions } from './client';
import { directList } from './directRequest';
import type { FoundMember } from './search';
import type { UserProfile } from './UserProfile';

export interface ZorvelNameEntry {
  _id: string;
  zorvelname: string;
}

/** Guests can choose other units than members. */
export const getZorvelNames = (guest = false) =>
  directList<ZorvelNameEntry>('GET', '/zorvel-names', { query: { guest }, withoutSession: true });

export interface ZorvelToEnter extends ZorvelNameEntry {
  functionSet?: { functions?: (string | { name?: string })[] }[];
}

export const getZorvelToEnter = () => client.getList<ZorvelToEnter>('/request-zorvel', { query: { limit: 20 } });

/** In older records an address. */
type ZorvelPhoto = string | { url?: string; thumb?: string; key?: string };

export interface ZorvelRecord {
  _id: string;
  zorvelname?: string;
  photo?: ZorvelPhoto[];
  /** HTML. */
  description?: string;
  email?: string;
  locationName?: string;
  /** A text typed by members, like the days of the meetings. */
  establishmentDate?: string;
  organization?: string;
  geo?: { location?: { address?: string; zipCode?: string; city?: string; country?: string } };
  website?: string;
  admins?: { user?: UserProfile }[];
  allowMembersChangePhoto?: boolean;
  allowMembersEditDescription?: boolean;
  allowMembersChangeMailAddress?: boolean;
}

export interface ZorvelMembersPage {
  list?: FoundMember[];
  total?: number;
}

export const getZorvel = (id: string) => client.get<ZorvelRecord>(path`/zorvel/${id}`);

/** Sends only the changed fields, and returns the whole record. */
export const editZorvel = (id: string, fields: Partial<ZorvelRecord>, options?: RequestOptions) => client.patch<ZorvelRecord>(path`/zorvel/${id}`, fields, options);

export const addZorvelMember = (zorvId: string, memberId: string) => client.put<unknown>(path`/zorvel/${zorvId}/add-member/${memberId}`);

/** Returns true if the member was removed. */
export const removeZorvelMember = (zorvId: string, memberId: string) => client.put<unknown>(path`/zorvel/${zorvId}/remove-member/${memberId}`);

/** `entity` is the unit's id. */
export const getZorvMember = (entity: string, limit = 30, page = 1, searchkey = '') =>
  client.get<ZorvelMembersPage>('/v4/searchPaged/zorvelid', { query: { entityVal: entity, limit, orderBy: 'name', page, zorvelStatus: '', searchkey } });

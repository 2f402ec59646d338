import { directRequest } from './directRequest';
import type { UserProfile } from './UserProfile';

/** A member as a search answers with it. */
export interface FoundMember extends Pick<UserProfile, '_id' | 'photo' | 'wohnort' | 'zorv'> {
  /** The whole name. */
  name: string;
  firstname?: string;
  lastname?: string;
}

/** What can be searched for, by the back end's word for it, and what is found. */
interface Found {
  name: FoundMember;
}

/** One page of what holds `searchkey`, of everything without one. */
export const searchRequest = <Filter extends keyof Found>(include: boolean, limit: number, filter: Filter, page: number, searchkey = '') =>
  directRequest<{ list: Found[Filter][]; total: number }>('GET', '/v2/search/', {
    query: { includeMembers: include, index: 0, limit, name: filter, page, searchkey, separate: 1 },
  });

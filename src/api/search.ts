import { path } from './address';
import { client } from './client';
import { directRequest } from './directRequest';
import type { DocumentRecord, FolderRecord } from './documents';
import type { EventRecord } from './EventRecord';
import type { PostRecord } from './PostRecord';
import type { UserProfile } from './UserProfile';

export interface FoundMember extends Pick<UserProfile, '_id' | 'photo' | 'wohnort' | 'postcode' | 'zorv' | 'beruf'> {
  /** The whole name. */
  name: string;
  firstname?: string;
  lastname?: string;
  status?: string;
  zorvelname?: string;
  charge?: string[] | string;
  industry?: string;
  company?: string;
  studiengang?: string;
  hochschule?: string;
}

export interface FoundValue {
  _id?: string;
  name?: string;
  total?: number;
  count?: number;
}

type Photo = string | { thumb?: string; url?: string };

export interface FoundZorvel extends FoundValue {
  _id: string;
  zorvelname?: string;
  photo?: Photo | Photo[];
  isOwn?: boolean;
}

/** By their names in the back end. */
export type SharedCategory = 'zorvelid' | 'funktion' | 'stadt' | 'postcode' | 'land' | 'industry' | 'company' | 'interessen' | 'beruf' | 'studiengang' | 'hochschule' | 'activity';
export type ValueCategory = Exclude<SharedCategory, 'zorvelid' | 'postcode'>;

export interface Found extends Record<ValueCategory, FoundValue> {
  name: FoundMember;
  postcode: FoundMember;
  zorvelid: FoundZorvel;
}
export type SearchCategory = keyof Found;

interface Listed<Item> {
  list?: Item[];
  total?: number;
}

const question = (filter: string, page: number, searchkey: string, limit: number) => ({
  query: { includeMembers: false, index: 0, limit, name: filter, page, searchkey, separate: 1 },
});

/** Without `searchkey` it finds everything. Units have an answer of their own. */
export const searchRequest = <Category extends Exclude<SearchCategory, 'zorvelid'>>(category: Category, page: number, searchkey = '', limit = 30) =>
  directRequest<Listed<Found[Category]>>('GET', '/v2/search/', question(category, page, searchkey, limit));

/** The own units come with every page. The number of the others may be a text, or missing. */
export const searchZorvel = (page: number, searchkey = '') =>
  directRequest<{ myClubs?: FoundZorvel[]; restClubs?: { data?: FoundZorvel[]; total?: number | string } }>('GET', '/v2/search/', question('zorvelid', page, searchkey, 30));

/** `entity` is the shared value, such as a town or a unit's id. */
export const searchFilteredUsers = (category: SharedCategory, entity: string, page: number, searchkey = '', limit = 30) =>
  directRequest<Listed<FoundMember>>('GET', path`/v4/searchPaged/${category}`, {
    query: { entityVal: entity, limit, orderBy: 'name', page, zorvelStatus: '', searchkey },
  });

type ValueGroup = 'city' | 'postcode' | 'country' | 'berufIndustry' | 'berufTitel' | 'berufCompany' | 'interessen' | 'studiengang' | 'hochschule' | 'charge';

export interface GlobalHits extends Record<ValueGroup, FoundValue> {
  users: Pick<UserProfile, '_id' | 'name' | 'lastname' | 'photo'>;
  zorvel: { _id: string; name?: string; members?: number };
  posts: Pick<PostRecord, '_id' | 'content' | 'sender'> & { kreise?: { name?: string } };
  kreise: { _id: string; name?: string };
  events: EventRecord;
  documents: DocumentRecord;
  folders: FolderRecord;
}

export interface GlobalSearchGroup<Hit> {
  data?: Hit[];
  total?: number;
  /** May come back as it was asked for, as a text. */
  page?: number | string;
}

export type GlobalSearchAnswer = { [Name in keyof GlobalHits]?: GlobalSearchGroup<GlobalHits[Name]> };

const patience = { timeout: 10_000, quiet: true };

/** The first five hits of each group. */
export const globalSearch = (query: string, signal?: AbortSignal) =>
  client.get<GlobalSearchAnswer>('/v4/search/global', { ...patience, signal, query: { page: 1, limit: 5, query } });

export const globalSearchByName = (query: string, page: number, keys: keyof GlobalHits) =>
  client.get<GlobalSearchAnswer>('/v4/search/global', { ...patience, query: { page, limit: 5, query, keys } });

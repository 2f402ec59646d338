import { client } from './client';
import { directRequest } from './directRequest';

/** An organisation unit by name. */
export interface ZorvelNameEntry {
  _id: string;
  zorvelname: string;
}

/** Guests choose from other units than members. */
export const getZorvelNames = (guest = false) =>
  directRequest<ZorvelNameEntry[]>('GET', '/zorvel-names', { query: { guest }, withoutSession: true });

/** A unit that a member may join. The first set has the functions that members hold there. */
export interface ZorvelToEnter extends ZorvelNameEntry {
  functionSet?: { functions?: (string | { name?: string })[] }[];
}

export const getZorvelToEnter = () => client.getList<ZorvelToEnter>('/request-zorvel', { query: { limit: 20 } });

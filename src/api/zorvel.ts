import { directRequest } from './directRequest';

/** An organisation unit by name. */
export interface ZorvelNameEntry {
  _id: string;
  zorvelname: string;
}

/** Guests choose from other units than members. */
export const getZorvelNames = (guest = false) =>
  directRequest<ZorvelNameEntry[]>('GET', '/zorvel-names', { query: { guest }, withoutSession: true });

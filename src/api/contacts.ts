import { path } from './address';
import { client } from './client';
import { unlessGone } from './gone';
import type { UserProfile } from './UserProfile';

interface ContactPage {
  data: UserProfile[];
  total: number;
}

/** `userId` is the own id. */
export const getUserContacts = (userId: string, page: number, limit: number, searchkey = '') =>
  client.get<ContactPage>(path`/v2/contact/${userId}/${page}/${limit}`, { query: { searchkey } });

export const deleteContact = (userId: string) => client.post<unknown>(path`/v2/contact/remove/${userId}`).catch(unlessGone);

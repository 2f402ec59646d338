import { newId } from './chance';
import type { Member } from './members';

/** Two members who know each other. It counts for both. */
export interface Contact {
  _id: string;
  members: [string, string];
}

export const newContact = (fields: Partial<Contact>): Contact => ({ _id: newId(), members: ['anna', 'bert'], ...fields });

const contactsOfAnna = 45;

/** Anna knows many, Bert a few of them. Luna, Bo and Maximiliane are still being asked. */
export function seedContacts(members: Member[]) {
  const asked = ['luna', 'bo', 'maximiliane'];
  const others = members.filter(({ _id, isGuest, active }) => _id !== 'anna' && !asked.includes(_id) && !isGuest && active).slice(0, contactsOfAnna);
  const pairs: Contact['members'][] = [...others.map(({ _id }): Contact['members'] => ['anna', _id]), ['bert', 'cem'], ['bert', 'luna']];
  return pairs.map((pair) => newContact({ members: pair }));
}

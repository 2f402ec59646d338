import { newId } from './chance';

/** A member's whole record. Only `memberRecord` in routes/members.ts decides what others see of it. */
export interface Member {
  _id: string;
  firebaseID: string;
  email: string;
  password: string;
  /** Nobody signs in before the association has confirmed the registration. */
  active: boolean;
  isGuest: boolean;
  language: string;
  name: string;
  lastname: string;
  photo?: string;
}

export function newMember(fields: Partial<Member>): Member {
  const _id = fields._id ?? newId();
  return {
    _id,
    firebaseID: `rt-${_id}`,
    email: `${_id}@example.org`,
    password: 'Demo-1234',
    active: true,
    isGuest: false,
    language: 'GER',
    name: '',
    lastname: '',
    ...fields,
  };
}

export const seedMembers = (): Member[] => [
  newMember({ _id: 'anna', name: 'Anna', lastname: 'Müller' }),
  newMember({ _id: 'bert', name: 'Bert', lastname: 'Özdemir-Lindqvist' }),
  newMember({ _id: 'cem', name: 'Cem', lastname: "O'Connor" }),
  newMember({ _id: 'gabi', name: 'Gabi', lastname: 'Gast', isGuest: true }),
];

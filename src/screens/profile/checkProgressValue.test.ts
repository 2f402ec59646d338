import type { UserProfile } from '@/api/UserProfile';
import { checkProgressValue } from './checkProgressValue';

const known = { _id: 'anna', photo: 'anna.webp', name: 'Anna', lastname: 'Müller', email: 'anna@example.org' };

test.each<[string, UserProfile | null, number]>([
  ['nobody', null, 0],
  ['photo, names and address', known, 37],
  ['a position of an older record', { ...known, beruf: 'Planerin' }, 37],
  ['an empty position', { ...known, beruf: [{}] }, 46],
  ['two halves of a study', { ...known, education: [{ studiengang: 'Kunst' }, { hochschule: 'Weimar' }] }, 55],
  ['everything', { ...known, birthday: '1986-05-17', postcode: '1', wohnort: 'Berlin', country: 'DE', beruf: [{}], education: [{ studiengang: 'a', hochschule: 'b' }] }, 100],
])('%s', (_name, user, percent) => expect(checkProgressValue(user)).toBe(percent));

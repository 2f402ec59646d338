import type { UserProfile } from '@/api/UserProfile';

/** How much of the profile is filled in, in percent. */
export function checkProgressValue(user: UserProfile | null) {
  const { photo, name, lastname, email, birthday, postcode, wohnort, country, beruf, education = [] } = user ?? {};
  const tests = [
    name, lastname, email, birthday, postcode, wohnort, country,
    Array.isArray(beruf) && beruf.length > 0,
    education.some(({ studiengang }) => studiengang),
    education.some(({ hochschule }) => hochschule),
  ];
  return (photo ? 10 : 0) + 9 * tests.filter(Boolean).length;
}

import { chosenOf, isOffered } from './notificationChoices';

const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();
const kreis = { id: 'k', notificationSettings: { push: 'single', email: 'summary-once' } };

test.each([
  ['email', undefined, 'SUMMARY_ONCE'],
  ['email', 'summary-day', 'SUMMARY_DAY'],
  ['push', undefined, 'SINGLE'],
  ['push', inDays(-3), 'SINGLE'],
  ['push', inDays(365.5), 'oneYear'],
  ['push', inDays(200), 'oneYear'],
  ['push', inDays(5000), 'forever'],
  ['push', 'off', 'forever'],
  ['newUser', 'push_and_email', 'PUSH_AND_EMAIL'],
  ['newUser', undefined, 'OFF'],
  ['statistic', 'ownPosts', 'ownPosts'],
] as const)('%s stored as %s shows as %s', (key, stored, choice) => {
  expect(chosenOf(key, kreis, { kreiseSettings: { k: { [key]: stored } } }, Date.now())).toBe(choice);
});

test('what is always on, or nowhere, is not offered', () => {
  const settings = { id: 'k', notificationSettings: { push: 'always_on' } };
  expect(['push', 'email', 'statistic'].map((key) => isOffered(key as 'push', settings))).toEqual([false, false, true]);
});

import { ENG } from '@/texts/recurrence/ENG';
import { GER } from '@/texts/recurrence/GER';
import { inZone } from '../../../../tests/inZone';
import { configRRules, type RecurringRulesForm } from './configRRules';
import { recurringText } from './recurringText';

const monday = new Date(2025, 11, 1, 18);
const sunday = new Date(2025, 11, 7, 18);

test.each<[string, RecurringRulesForm, Date?]>([
  ['Einmalig (klicken zum Ändern)', {}],
  ['Einmalig', { freq: 8, count: 1 }],
  ['Wird jede Woche am Montag wiederholt (5 Termine).', { freq: 2, interval: 1, byweekday: ['MO'], endType: 'count', count: '5' }],
  ['Wird jeden 2. Tag wiederholt (bis zum 31.12.2025).', { freq: 3, interval: '2', endType: 'until', until: new Date(2025, 11, 31, 9) }],
  ['Wird jeden 3. Dienstag des Monats wiederholt.', { freq: 1, interval: 1, bysetpos: 3, byweekday: ['TU'] }],
  ['Wird jeden Monat am 7. wiederholt.', { freq: 1, interval: '', bysetpos: 1, byweekday: ['SU'], endType: 'none' }, sunday],
  ['Wird jede Woche am MO, MI und FR wiederholt.', { freq: 2, interval: 1, byweekday: ['FR', 'MO', 'WE'] }],
  ['Wird jede Woche am Montag und Mittwoch wiederholt.', { freq: 2, interval: 1, byweekday: ['WE', 'MO'], endType: 'none', count: 3 }],
  ['Wird jede Woche wiederholt (1 Termine).', { freq: 2, interval: 1, byweekday: [], count: 1 }],
])('%s', (sentence, rules, startDate = monday) => expect(configRRules({ startDate, rules, labels: GER }).recurringLabel).toBe(sentence));

test('English sentences have no full stop, but their end has', () => {
  const rules = { freq: 3, interval: 1, endType: 'until', until: new Date(2025, 11, 31) } as const;
  expect(configRRules({ startDate: monday, rules, labels: ENG }).recurringLabel).toBe('Is repeated every day (until the 31.12.2025).');
});

test('a rule made abroad keeps the zone and the end of the series, and the record of the store its days', () => {
  const stored = Object.freeze({ freq: 2, interval: 1, tzid: 'Asia/Tokyo', until: '2026-01-31T14:59:59.000Z', byweekday: Object.freeze(['WE', 'MO']) as string[] });
  expect(configRRules({ rules: stored, labels: GER }).recurringConfig).toEqual(stored);
  const { recurringConfig } = configRRules({ rules: { freq: 3, interval: 1, endType: 'until', until: new Date(2026, 0, 31, 9) }, labels: GER });
  expect(recurringConfig).toMatchObject({ tzid: expect.stringMatching(/./), until: new Date(2026, 0, 31, 23, 59, 59).toISOString() });
});

test.each(['Asia/Tokyo', 'Europe/Berlin', 'America/New_York'])('in %s, a series of Berlin speaks of the days there, and ends with one', (zone) => {
  const rules = { interval: 1, tzid: 'Europe/Berlin', until: '2026-12-31T22:59:59.000Z' };
  const sentence = (rule: RecurringRulesForm) => inZone(zone, () => configRRules({ startDate: '2026-12-25T18:00:00Z', rules: { ...rules, ...rule }, labels: GER }).recurringLabel);
  expect(sentence({ freq: 2, byweekday: ['FR'] })).toBe('Wird jede Woche am Freitag wiederholt (bis zum 31.12.2026).');
  expect(sentence({ freq: 1 })).toBe('Wird jeden Monat am 25. wiederholt (bis zum 31.12.2026).');
  const chosen = inZone(zone, () => configRRules({ rules: { ...rules, freq: 3, endType: 'until', until: new Date(2026, 11, 31, 9) }, labels: GER }));
  expect(chosen.recurringConfig).toMatchObject({ until: rules.until });
});

test('a series carries its sentence in all languages', async () => {
  const text = await recurringText({ startDate: monday, rules: { freq: 3, interval: 1 } });
  expect(Object.keys(text)).toEqual(['de', 'en', 'it', 'fr', 'hu', 'es', 'ko', 'ja', 'zh', 'pl', 'ru', 'nl', 'no']);
  expect(text).toMatchObject({ de: 'Wird jeden Tag wiederholt.', en: 'Is repeated every day' });
});

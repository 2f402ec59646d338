import { languageCodes, type LanguageCode } from './LanguageCode';
import { loadDictionary } from './textCatalogue';

type Entry = [path: string, text: string | ((...values: string[]) => string)];

const entries = (group: object, path = ''): Entry[] =>
  Object.entries(group).flatMap(([key, value]) => (typeof value === 'object' ? entries(value, `${path}${key}.`) : [[path + key, value]]));

test.each(Object.keys(languageCodes) as LanguageCode[])('%s: every text says what it is given', async (code) => {
  const { rrEventLabels, ...dictionary } = await loadDictionary(code);
  expect(dictionary.key).toBe(code);
  const faults = entries(dictionary).filter(([, text]) => {
    if (typeof text === 'string') return /undefined|\{\w+\}/.test(text);
    const values = ['Ada', 'Byron', 'Lovelace'].slice(0, text.length);
    return !values.every((value) => text(...values).includes(value));
  });
  expect(faults.map(([path]) => path)).toEqual([]);
});

test('an empty circle name', async () => {
  expect((await loadDictionary('GER')).global.contributionTo('')).toBe('Beitrag an “Alle”');
  expect((await loadDictionary('ENG')).global.contributionTo('')).toBe('Contribution to “All”');
});

import { languageCodes } from '@/texts/LanguageCode';
import { usageTexts } from './usageTexts';

test('iPhones give the reasons in each language of the app', () => {
  const languages = Object.keys(usageTexts).map((name) => (name === 'nb' ? 'no' : name.slice(0, 2)));
  expect(languages.sort()).toEqual(Object.values(languageCodes).sort());
  expect(JSON.stringify(usageTexts)).not.toContain('\\'); // a quotation mark would end the text
});

/*
 * Checks the way from a translated industry label back to its German one, and that unknown texts
 * pass through both directions unchanged.
 */
import { languageCodes, type LanguageCode } from '@/texts/LanguageCode';
import { loadDictionary } from '@/texts/textCatalogue';
import { germanIndustry } from './germanIndustry';
import { industryLabel } from './industryLabel';

// The search takes the first match, so a label shared by two industries would lead to the wrong
// one and fail here.
test.each(Object.keys(languageCodes) as LanguageCode[])('%s: every industry leads back to its German label', async (code) => {
  const { industry } = (await loadDictionary(code)).dataSource;
  const german = await Promise.all(Object.values(industry).map(germanIndustry));
  expect(german).toEqual(Object.keys(industry));
});

// The word constructor would be found by a lookup that also reads inherited properties.
test.each(['Gymnasium', 'constructor', ''])('"%s", which no language lists, stays as it is', async (text) => {
  expect(industryLabel(text, (await loadDictionary('ENG')).dataSource.industry)).toBe(text);
  expect(await germanIndustry(text)).toBe(text);
});

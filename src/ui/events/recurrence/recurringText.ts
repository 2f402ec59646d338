import { languageCodes, type LanguageCode } from '@/texts/LanguageCode';
import { loadRecurrenceTexts } from '@/texts/recurrence/loadRecurrenceTexts';
import { configRRules, type RecurringRulesForm } from './configRRules';

/** A rule as a sentence in each language of the app: mails and pushes speak that of their reader. Fails when one can't be loaded. */
export async function recurringText(series: { startDate: Date; rules: RecurringRulesForm }): Promise<Partial<Record<string, string>>> {
  const texts = await loadRecurrenceTexts();
  const codes = Object.keys(languageCodes) as LanguageCode[];
  return Object.fromEntries(codes.map((code) => [languageCodes[code], configRRules({ ...series, labels: texts[code] }).recurringLabel]));
}

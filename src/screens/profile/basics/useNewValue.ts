import type { UnverifiedField } from '@/api/UserProfile';
import { useLanguage } from '@/texts/LanguageContext';
import { useCountries } from '@/ui/fields/useCountries';
import { dayInWords } from '@/ui/words/dayInWords';
import { storedDay } from '@/ui/words/storedDay';

/** The text of a value that waits for its confirmation. */
export function useNewValue() {
  const { key } = useLanguage();
  const { countriesMap } = useCountries();
  return ({ field, newValue }: UnverifiedField) => {
    const text = String(newValue ?? '');
    const day = field === 'birthday' ? storedDay(newValue) : undefined;
    if (day) return dayInWords(day, key);
    return (field === 'country' && countriesMap[text]) || text;
  };
}

import type { LanguageCode } from '@/texts/LanguageCode';
import type { RecurrenceTexts } from './RecurrenceTexts';

/** For a saved series, which holds its sentence in every language. Fails if one can't be loaded. */
export async function loadRecurrenceTexts(): Promise<Record<LanguageCode, RecurrenceTexts>> {
  const [{ GER }, { ENG }, { ITA }, { FRA }, { HNG }, { SP }, { KOR }, { JAP }, { CIN }, { POL }, { RUS }, { NLD }, { NOR }] =
    await Promise.all([
      import('./GER'),
      import('./ENG'),
      import('./ITA'),
      import('./FRA'),
      import('./HNG'),
      import('./SP'),
      import('./KOR'),
      import('./JAP'),
      import('./CIN'),
      import('./POL'),
      import('./RUS'),
      import('./NLD'),
      import('./NOR'),
    ]);
  return { GER, ENG, ITA, FRA, HNG, SP, KOR, JAP, CIN, POL, RUS, NLD, NOR };
}

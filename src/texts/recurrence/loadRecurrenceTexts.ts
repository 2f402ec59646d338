import type { LanguageCode } from '@/texts/LanguageCode';
import type { RecurrenceTexts } from './RecurrenceTexts';

/** A saved series carries its sentence in every language. Fails when a language can't be had. */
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

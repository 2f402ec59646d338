import { newSignal } from '@/platform/newSignal';
import { GER as texts } from './dictionaries/GER';
import { GER as industry } from './industries/GER';
import type { Industry } from './industries/Industry';
import type { LanguageCode } from './LanguageCode';
import type { BuildTexts } from './LanguageDictionary';
import { GER as rrEventLabels } from './recurrence/GER';
import type { RecurrenceTexts } from './recurrence/RecurrenceTexts';

interface Language {
  texts: BuildTexts;
  rrEventLabels: RecurrenceTexts;
  industry: Record<Industry, string>;
}

async function join<Code extends LanguageCode>(
  code: Code,
  ...files: [
    Promise<Record<Code, BuildTexts>>,
    Promise<Record<Code, RecurrenceTexts>>,
    Promise<Record<Code, Record<Industry, string>>>,
  ]
): Promise<Language> {
  const [dictionary, recurrence, industries] = await Promise.all(files);
  return { texts: dictionary[code], rrEventLabels: recurrence[code], industry: industries[code] };
}

/** German is part of the first script, for when nothing else can be loaded. */
const loaders: Record<Exclude<LanguageCode, 'GER'>, () => Promise<Language>> = {
  ENG: () => join('ENG', import('./dictionaries/ENG'), import('./recurrence/ENG'), import('./industries/ENG')),
  ITA: () => join('ITA', import('./dictionaries/ITA'), import('./recurrence/ITA'), import('./industries/ITA')),
  FRA: () => join('FRA', import('./dictionaries/FRA'), import('./recurrence/FRA'), import('./industries/FRA')),
  HNG: () => join('HNG', import('./dictionaries/HNG'), import('./recurrence/HNG'), import('./industries/HNG')),
  SP: () => join('SP', import('./dictionaries/SP'), import('./recurrence/SP'), import('./industries/SP')),
  KOR: () => join('KOR', import('./dictionaries/KOR'), import('./recurrence/KOR'), import('./industries/KOR')),
  JAP: () => join('JAP', import('./dictionaries/JAP'), import('./recurrence/JAP'), import('./industries/JAP')),
  CIN: () => join('CIN', import('./dictionaries/CIN'), import('./recurrence/CIN'), import('./industries/CIN')),
  POL: () => join('POL', import('./dictionaries/POL'), import('./recurrence/POL'), import('./industries/POL')),
  RUS: () => join('RUS', import('./dictionaries/RUS'), import('./recurrence/RUS'), import('./industries/RUS')),
  NLD: () => join('NLD', import('./dictionaries/NLD'), import('./recurrence/NLD'), import('./industries/NLD')),
  NOR: () => join('NOR', import('./dictionaries/NOR'), import('./recurrence/NOR'), import('./industries/NOR')),
};

export const loadedLanguages: { GER: Language } & Partial<Record<LanguageCode, Language>> = { GER: { texts, rrEventLabels, industry } };

const { tell, subscribe } = newSignal();
export const onLanguageLoaded = subscribe;

/** Resolves to whether the language has loaded. */
export async function loadLanguage(code: LanguageCode): Promise<boolean> {
  if (code === 'GER' || loadedLanguages[code]) return true;
  try {
    loadedLanguages[code] = await loaders[code]();
  } catch {
    return false;
  }
  tell();
  return true;
}

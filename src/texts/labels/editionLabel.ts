import { environment } from '@/platform/environment';
import type { LanguageCode } from '../LanguageCode';

type Words = Record<LanguageCode, unknown>;

interface Branch<Labels> {
  /** Values of the build key `APP_NAME`; each edition stands in one branch at most. */
  editions: string[];
  words: Labels;
}

/** What the built edition calls something, in each language. Editions without a branch of their own use the default words. */
export const editionLabel =
  <Labels extends Words>(defaults: Labels, branches: Branch<NoInfer<Labels>>[] = []) =>
  <Code extends LanguageCode>(language: Code): Labels[Code] => {
    const own = branches.find(({ editions }) => editions.includes(environment.APP_NAME ?? ''));
    return (own?.words ?? defaults)[language];
  };

export const inEveryLanguage = <Label>(label: Label): Record<LanguageCode, Label> => ({
  GER: label,
  ENG: label,
  ITA: label,
  FRA: label,
  HNG: label,
  SP: label,
  KOR: label,
  JAP: label,
  CIN: label,
  POL: label,
  RUS: label,
  NLD: label,
  NOR: label,
});

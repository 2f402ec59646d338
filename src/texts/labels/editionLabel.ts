/*
 * Turns a table of words and its edition branches into a function from language to label. The
 * edition is looked up on each call, not when the label is defined.
 */
import { forEdition, type EditionBranch } from '@/editions/forEdition';
import type { LanguageCode } from '../LanguageCode';

/** What the built edition calls something, in each language. */
export const editionLabel =
  <Words extends Record<LanguageCode, unknown>>(usual: Words, branches: EditionBranch<NoInfer<Words>>[] = []) =>
  <Code extends LanguageCode>(language: Code): Words[Code] =>
    forEdition(usual, branches)[language];

/**
 * Every language gets the same value, so an object passed in is shared by all 13 and must not be
 * changed.
 */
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

/*
 * Spells out the required password length in the language's own word when it is 8, and gives any
 * other in digits, such as 12.
 */
import { passwordLength } from '@/editions/passwordRule';
import type { LanguageCode } from '../LanguageCode';

const eight = {
  GER: 'acht',
  ENG: 'eight',
  ITA: 'otto',
  FRA: 'huit',
  HNG: 'nyolc',
  SP: 'ocho',
  KOR: '여덟',
  JAP: 'エイト',
  CIN: '八',
  POL: 'osiem',
  RUS: 'Восемь',
  NLD: 'acht',
  NOR: 'åtte',
};

export const passwordDigits = (language: LanguageCode) => (passwordLength === 8 ? eight[language] : String(passwordLength));

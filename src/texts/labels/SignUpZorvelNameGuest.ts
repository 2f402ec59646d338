/*
 * Gives the guest's counterpart to SignUpZorvelName in the requested language, likewise without
 * branches and so alike in every edition.
 */
import { editionLabel } from './editionLabel';

export const SignUpZorvelNameGuest = editionLabel({
  GER: 'Interessiert an',
  ENG: 'Interested in',
  ITA: 'Interessato a',
  FRA: 'Intéressé par',
  HNG: 'Érdekel',
  SP: 'Interesado en',
  KOR: '관심 분야',
  JAP: '興味がある',
  CIN: '感兴趣',
  POL: 'Zainteresowany',
  RUS: 'Заинтересованные в',
  NLD: 'Geïnteresseerd in',
  NOR: 'Interessert i',
});

/*
 * Gives the word for membership in the requested language, the same in every edition because no
 * branches are passed.
 */
import { editionLabel } from './editionLabel';

export const SignUpZorvelName = editionLabel({
  GER: 'Mitgliedschaft',
  ENG: 'Membership',
  ITA: 'Soci',
  FRA: 'Adhésion',
  HNG: 'Tagság',
  SP: 'Afiliación',
  KOR: '멤버십',
  JAP: 'メンバーシップ',
  CIN: '会员资格',
  POL: 'Członkostwo',
  RUS: 'Членство',
  NLD: 'Lidmaatschap',
  NOR: 'Medlemskap',
});

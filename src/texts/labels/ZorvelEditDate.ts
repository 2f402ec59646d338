/*
 * Gives the caption for the date of joining in the requested language, which the edition zurok7
 * words with its own name.
 */
import { editionLabel } from './editionLabel';

const defaults = {
  GER: 'Datum des Beitritts',
  ENG: 'Date of joining',
  ITA: 'Data di adesione',
  FRA: "Date d'adhésion",
  HNG: 'A csatlakozás időpontja',
  SP: 'Fecha de adhesión',
  KOR: '가입 날짜',
  JAP: '加盟日',
  CIN: '加入日期',
  POL: 'Data przystąpienia',
  RUS: 'Дата вступления',
  NLD: 'Datum indiensttreding',
  NOR: 'Inntreden dato',
};

/**
 * The zurok7 wording leads straight into the date, as in At Z5 since, where the usual one is a
 * plain caption such as Date of joining.
 */
export const ZorvelEditDate = editionLabel(defaults, [
  {
    editions: ['zurok7'],
    use: {
      GER: 'Bei Z5 seit',
      ENG: 'At Z5 since',
      ITA: 'In Z5 dal',
      FRA: 'Chez Z5 depuis',
      HNG: 'Belépés a Z5-höz',
      SP: 'En Z5 desde',
      KOR: 'Z5 합류일',
      JAP: 'Z5加入日',
      CIN: '加入Z5的日期',
      POL: 'W Z5 od',
      RUS: 'В Z5 с',
      NLD: 'Bij Z5 sinds',
      NOR: 'Hos Z5 siden',
    },
  },
]);

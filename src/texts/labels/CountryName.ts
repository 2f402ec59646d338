/*
 * Gives the caption for a country in the requested language, which the edition doqresi narrows to
 * the country of origin.
 */
import { editionLabel } from './editionLabel';

const defaults = {
  GER: 'Land',
  ENG: 'Country',
  ITA: 'Nazione',
  FRA: 'Pays',
  HNG: 'Ország',
  SP: 'País',
  KOR: '국가',
  JAP: '国名',
  CIN: '国家',
  POL: 'Kraj',
  RUS: 'Страна',
  NLD: 'land',
  NOR: 'Land',
};

/**
 * The branch translates all 13 languages, so none of the usual words shows through in doqresi:
 * CountryName('GER') gives Herkunftsland instead of Land.
 */
export const CountryName = editionLabel(defaults, [
  {
    editions: ['doqresi'],
    use: {
      GER: 'Herkunftsland',
      ENG: 'Country of origin',
      ITA: 'Paese d’origine',
      FRA: 'Pays d’origine',
      HNG: 'Származási ország',
      SP: 'País de origen',
      KOR: '출신 국가',
      JAP: '出身国',
      CIN: '原籍国',
      POL: 'Kraj pochodzenia',
      RUS: 'Страна происхождения',
      NLD: 'Land van herkomst',
      NOR: 'Opprinnelsesland',
    },
  },
]);

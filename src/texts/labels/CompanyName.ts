/*
 * Gives the word for a company in the requested language, which three editions replace.
 */
import { editionLabel, inEveryLanguage } from './editionLabel';

const defaults = {
  GER: 'Unternehmen',
  ENG: 'Company',
  ITA: 'Aziende',
  FRA: 'Société',
  HNG: 'Cég',
  SP: 'La empresa',
  KOR: '회사',
  JAP: '同社',
  CIN: '该公司',
  POL: 'Firma',
  RUS: 'Компания',
  NLD: 'Bedrijf',
  NOR: 'Selskap',
};

/**
 * iyq and qeo use one German word whatever the language, while zaku translates its own. zuw has no
 * branch here: its Arbeitgeber comes from BerufCompanyName, so CompanyName('FRA') stays Société.
 */
export const CompanyName = editionLabel(defaults, [
  { editions: ['iyq'], use: inEveryLanguage('Dienststelle') },
  { editions: ['qeo'], use: inEveryLanguage('Organisation') },
  {
    editions: ['zaku'],
    use: {
      GER: 'Schule',
      ENG: 'School',
      ITA: 'Scuola',
      FRA: 'École',
      HNG: 'Iskola',
      SP: 'Escuela',
      KOR: '학교',
      JAP: '学校',
      CIN: '学校',
      POL: 'Szkoła',
      RUS: 'Школа',
      NLD: 'School',
      NOR: 'Skole',
    },
  },
]);

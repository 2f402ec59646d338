/*
 * Gives the caption for an industry in the requested language, or for a type of school in the
 * edition zaku.
 */
import { editionLabel } from './editionLabel';

const defaults = {
  GER: 'Branche',
  ENG: 'Industry',
  ITA: 'Ramo',
  FRA: 'Industrie',
  HNG: 'Ipar',
  SP: 'Industria',
  KOR: '산업',
  JAP: '産業',
  CIN: '行业',
  POL: 'Przemysł',
  RUS: 'Отрасль',
  NLD: 'Industrie',
  NOR: 'Industri',
};

/**
 * Only the caption changes here. The industries themselves get their labels from industryLabel,
 * which does not look at the edition.
 */
export const IndustryName = editionLabel(defaults, [
  {
    editions: ['zaku'],
    use: {
      GER: 'Schulform',
      ENG: 'Type of school',
      ITA: 'Tipo di scuola',
      FRA: 'Type d’école',
      HNG: 'Iskolatípus',
      SP: 'Tipo de escuela',
      KOR: '학교 유형',
      JAP: '学校の種類',
      CIN: '学校类型',
      POL: 'Typ szkoły',
      RUS: 'Тип школы',
      NLD: 'Schooltype',
      NOR: 'Skoletype',
    },
  },
]);

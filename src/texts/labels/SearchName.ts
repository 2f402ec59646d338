/*
 * Gives the caption for the search in the requested language, which the edition marovintel
 * replaces with its word for people.
 */
import { editionLabel } from './editionLabel';

const defaults = {
  GER: 'Suche',
  ENG: 'Search',
  ITA: 'Ricerca',
  FRA: 'Recherchez',
  HNG: 'Keresés',
  SP: 'Buscar en',
  KOR: '검색',
  JAP: '検索',
  CIN: '搜索',
  POL: 'Wyszukiwanie',
  RUS: 'Поиск',
  NLD: 'Zoek op',
  NOR: 'Søk',
};

/**
 * Edition names are compared as a whole, so marovintel alone gets Menschen for GER and others keep
 * Suche.
 */
export const SearchName = editionLabel(defaults, [
  {
    editions: ['marovintel'],
    use: {
      GER: 'Menschen',
      ENG: 'People',
      ITA: 'Persone',
      FRA: 'Personnes',
      HNG: 'Emberek',
      SP: 'Personas',
      KOR: '사람들',
      JAP: '人々',
      CIN: '人员',
      POL: 'Ludzie',
      RUS: 'Люди',
      NLD: 'Mensen',
      NOR: 'Mennesker',
    },
  },
]);

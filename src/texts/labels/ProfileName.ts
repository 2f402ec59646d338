/*
 * Gives the caption for a profile in the requested language, which the edition kue words as the
 * member's own.
 */
import { editionLabel } from './editionLabel';

const defaults = {
  GER: 'Profil',
  ENG: 'Profile',
  ITA: 'Profilo',
  FRA: 'Profil',
  HNG: 'Profil',
  SP: 'Perfil',
  KOR: '프로필',
  JAP: 'プロフィール',
  CIN: '简介',
  POL: 'Profil',
  RUS: 'Профиль',
  NLD: 'Profiel',
  NOR: 'Profil',
};

/**
 * All 13 languages are replaced, so ProfileName('ENG') gives My profile in kue and Profile in an
 * edition without a branch.
 */
export const ProfileName = editionLabel(defaults, [
  {
    editions: ['kue'],
    use: {
      GER: 'Mein Profil',
      ENG: 'My profile',
      ITA: 'Il mio profilo',
      FRA: 'Mon profil',
      HNG: 'Profilom',
      SP: 'Mi perfil',
      KOR: '내 프로필',
      JAP: 'マイプロフィール',
      CIN: '我的简介',
      POL: 'Mój profil',
      RUS: 'Мой профиль',
      NLD: 'Mijn profiel',
      NOR: 'Min profil',
    },
  },
]);

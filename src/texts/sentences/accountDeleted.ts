import type { LanguageCode } from '@/texts/LanguageCode';

/** To whoever has deleted his account and heard no answer. */
export const accountDeleted: Record<LanguageCode, string> = {
  GER: 'Der Account ist gelöscht.',
  ENG: 'The account has been deleted.',
  ITA: "L'account è stato eliminato.",
  FRA: 'Le compte est supprimé.',
  HNG: 'A fiók törölve lett.',
  SP: 'La cuenta se ha eliminado.',
  KOR: '계정이 삭제되었습니다.',
  JAP: 'アカウントは削除されました。',
  CIN: '账户已删除。',
  POL: 'Konto zostało usunięte.',
  RUS: 'Аккаунт удалён.',
  NLD: 'Het account is verwijderd.',
  NOR: 'Kontoen er slettet.',
};

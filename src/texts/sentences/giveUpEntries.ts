import type { LanguageCode } from '@/texts/LanguageCode';

/** Asked when a member goes back from a form with something in it that isn't saved. */
export const giveUpEntries: Record<LanguageCode, string> = {
  GER: 'Nicht gespeicherte Eingaben verwerfen?',
  ENG: 'Discard unsaved changes?',
  ITA: 'Scartare le modifiche non salvate?',
  FRA: 'Abandonner les modifications non enregistrées ?',
  HNG: 'Elveti a nem mentett módosításokat?',
  SP: '¿Descartar los cambios sin guardar?',
  KOR: '저장하지 않은 변경 사항을 취소하시겠습니까?',
  JAP: '保存していない変更を破棄しますか？',
  CIN: '放弃未保存的更改？',
  POL: 'Odrzucić niezapisane zmiany?',
  RUS: 'Отменить несохранённые изменения?',
  NLD: 'Niet-opgeslagen wijzigingen verwerpen?',
  NOR: 'Forkaste endringer som ikke er lagret?',
};

import type { LanguageCode } from '@/texts/LanguageCode';

export const unsavedTexts = {
  question: {
    GER: 'Änderungen speichern?', ENG: 'Save changes?', ITA: 'Salvare le modifiche?', FRA: 'Enregistrer les modifications ?',
    HNG: 'Módosítások mentése?', SP: '¿Guardar los cambios?', KOR: '변경 사항을 저장하시겠습니까?', JAP: '変更を保存しますか？',
    CIN: '是否保存更改？', POL: 'Zapisać zmiany?', RUS: 'Сохранить изменения?', NLD: 'Wijzigingen opslaan?', NOR: 'Vil du lagre endringene?',
  },
  drop: {
    GER: 'Nicht speichern', ENG: "Don't save", ITA: 'Non salvare', FRA: 'Ne pas enregistrer', HNG: 'Mentés nélkül', SP: 'No guardar', KOR: '저장 안 함',
    JAP: '保存しない', CIN: '不保存', POL: 'Nie zapisuj', RUS: 'Не сохранять', NLD: 'Niet opslaan', NOR: 'Ikke lagre',
  },
} satisfies Record<string, Record<LanguageCode, string>>;

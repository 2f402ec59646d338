import type { LanguageCode } from '@/texts/LanguageCode';

/** For a draft whose files were still being uploaded when the app or page ended. */
export const lostFiles: Record<LanguageCode, string> = {
  GER: 'Beim Schließen waren noch nicht alle Dateien hochgeladen. Bitte die fehlenden noch einmal hinzufügen.',
  ENG: 'Not all files had finished uploading when you left. Please add the missing ones again.',
  ITA: 'Alla chiusura non tutti i file erano stati caricati. Aggiungi di nuovo quelli mancanti.',
  FRA: "À la fermeture, certains fichiers n'étaient pas encore envoyés. Ajoutez à nouveau ceux qui manquent.",
  HNG: 'Bezáráskor még nem minden fájl volt feltöltve. Kérjük, add hozzá újra a hiányzókat.',
  SP: 'Al cerrar, algunos archivos aún no se habían subido. Vuelve a añadir los que faltan.',
  KOR: '종료할 때 일부 파일의 업로드가 완료되지 않았습니다. 누락된 파일을 다시 추가해 주세요.',
  JAP: '終了時にアップロードが完了していないファイルがありました。不足しているファイルをもう一度追加してください。',
  CIN: '关闭时部分文件尚未上传完成，请重新添加缺少的文件。',
  POL: 'Przy zamknięciu nie wszystkie pliki były jeszcze przesłane. Dodaj brakujące ponownie.',
  RUS: 'При закрытии не все файлы успели загрузиться. Добавьте недостающие ещё раз.',
  NLD: 'Bij het afsluiten waren nog niet alle bestanden geüpload. Voeg de ontbrekende opnieuw toe.',
  NOR: 'Ikke alle filene var lastet opp da du lukket appen. Legg til de som mangler, på nytt.',
};

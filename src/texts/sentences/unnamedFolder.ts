import type { LanguageCode } from '@/texts/LanguageCode';

export const unnamedFolder: Record<LanguageCode, string> = {
  GER: 'Ordner ohne Namen',
  ENG: 'Unnamed folder',
  ITA: 'Cartella senza nome',
  FRA: 'Dossier sans nom',
  HNG: 'Névtelen mappa',
  SP: 'Carpeta sin nombre',
  KOR: '이름 없는 폴더',
  JAP: '名前のないフォルダ',
  CIN: '未命名文件夹',
  POL: 'Folder bez nazwy',
  RUS: 'Папка без названия',
  NLD: 'Naamloze map',
  NOR: 'Mappe uten navn',
};

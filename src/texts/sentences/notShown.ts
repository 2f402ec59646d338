import type { LanguageCode } from '@/texts/LanguageCode';

/** For a document that has loaded, but can't be shown. */
export const notShown: Record<LanguageCode, string> = {
  GER: 'Diese Datei ist beschädigt, geschützt oder hat ein Format, das hier nicht angezeigt werden kann.',
  ENG: "This file is damaged, protected or in a format that can't be shown here.",
  ITA: 'Questo file è danneggiato, protetto o in un formato che qui non può essere visualizzato.',
  FRA: "Ce fichier est endommagé, protégé ou dans un format qui ne peut pas être affiché ici.",
  HNG: 'Ez a fájl sérült, védett vagy olyan formátumú, amely itt nem jeleníthető meg.',
  SP: 'Este archivo está dañado, protegido o tiene un formato que no se puede mostrar aquí.',
  KOR: '파일이 손상되었거나 보호되어 있거나 여기에서 표시할 수 없는 형식입니다.',
  JAP: 'このファイルは破損しているか、保護されているか、ここでは表示できない形式です。',
  CIN: '此文件已损坏、受保护，或其格式无法在此显示。',
  POL: 'Ten plik jest uszkodzony, zabezpieczony lub ma format, którego nie można tu wyświetlić.',
  RUS: 'Этот файл повреждён, защищён или имеет формат, который здесь нельзя показать.',
  NLD: 'Dit bestand is beschadigd, beveiligd of heeft een indeling die hier niet kan worden getoond.',
  NOR: 'Denne filen er skadet, beskyttet eller i et format som ikke kan vises her.',
};

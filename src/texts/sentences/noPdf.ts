import type { LanguageCode } from '@/texts/LanguageCode';

/** Why a document can't be shown that came as a whole. */
export const noPdf: Record<LanguageCode, string> = {
  GER: 'Diese Datei ist beschädigt, geschützt oder kein PDF.',
  ENG: 'This file is damaged, protected or not a PDF.',
  ITA: 'Questo file è danneggiato, protetto o non è un PDF.',
  FRA: "Ce fichier est endommagé, protégé ou n'est pas un PDF.",
  HNG: 'Ez a fájl sérült, védett vagy nem PDF.',
  SP: 'Este archivo está dañado, protegido o no es un PDF.',
  KOR: '파일이 손상되었거나 보호되어 있거나 PDF가 아닙니다.',
  JAP: 'このファイルは破損しているか、保護されているか、PDFではありません。',
  CIN: '此文件已损坏、受保护或不是 PDF。',
  POL: 'Ten plik jest uszkodzony, zabezpieczony lub nie jest plikiem PDF.',
  RUS: 'Этот файл повреждён, защищён или не является PDF.',
  NLD: 'Dit bestand is beschadigd, beveiligd of geen pdf.',
  NOR: 'Denne filen er skadet, beskyttet eller ikke en PDF.',
};

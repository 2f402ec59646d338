import type { LanguageCode } from '@/texts/LanguageCode';

export const unreadablePicture: Record<LanguageCode, string> = {
  GER: 'Dieses Bild kann nicht gelesen werden. Bitte wähle ein anderes.',
  ENG: "This picture can't be read. Please choose another one.",
  ITA: 'Questa immagine non può essere letta. Scegline un’altra.',
  FRA: "Cette image ne peut pas être lue. Choisissez-en une autre.",
  HNG: 'Ez a kép nem olvasható. Kérjük, válasszon másikat.',
  SP: 'No se puede leer esta imagen. Elige otra.',
  KOR: '이 사진을 읽을 수 없습니다. 다른 사진을 선택해 주세요.',
  JAP: 'この画像を読み込めません。別の画像を選んでください。',
  CIN: '无法读取此图片。请选择其他图片。',
  POL: 'Nie można odczytać tego zdjęcia. Wybierz inne.',
  RUS: 'Не удаётся прочитать это изображение. Выберите другое.',
  NLD: 'Deze afbeelding kan niet worden gelezen. Kies een andere.',
  NOR: 'Dette bildet kan ikke leses. Velg et annet.',
};

import type { LanguageCode } from '@/texts/LanguageCode';

/** Stands before a refused text, while another one is being written. */
export const notSent: Record<LanguageCode, string> = {
  GER: 'Noch nicht gesendet',
  ENG: 'Not sent yet',
  ITA: 'Non ancora inviato',
  FRA: 'Pas encore envoyé',
  HNG: 'Még nincs elküldve',
  SP: 'Aún no enviado',
  KOR: '아직 전송되지 않음',
  JAP: '未送信',
  CIN: '尚未发送',
  POL: 'Jeszcze nie wysłano',
  RUS: 'Ещё не отправлено',
  NLD: 'Nog niet verzonden',
  NOR: 'Ikke sendt ennå',
};

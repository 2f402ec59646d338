/*
 * Gives the caption for messages in the requested language, with a table of its own for the
 * edition kue.
 */
import { editionLabel } from './editionLabel';

const defaults = {
  GER: 'Private Nachrichten',
  ENG: 'Private Messages',
  ITA: 'Messaggi',
  FRA: 'Messages',
  HNG: 'Üzenetek',
  SP: 'Noticias',
  KOR: '뉴스',
  JAP: 'ニュース',
  CIN: '新闻',
  POL: 'Aktualności',
  RUS: 'Сообщения',
  NLD: 'Privéberichten',
  NOR: 'Private meldinger',
};

/**
 * NLD and NOR read the same as in defaults. They are repeated because this table replaces the
 * usual one as a whole, without a spread of defaults.
 */
export const MessagesName = editionLabel(defaults, [
  {
    editions: ['kue'],
    use: {
      GER: 'Privatnachrichten',
      ENG: 'Private messages',
      ITA: 'Messaggi privati',
      FRA: 'Messages privés',
      HNG: 'Privát üzenetek',
      SP: 'Mensajes privados',
      KOR: '개인 메시지',
      JAP: 'プライベートメッセージ',
      CIN: '私信',
      POL: 'Wiadomości prywatne',
      RUS: 'Личные сообщения',
      NLD: 'Privéberichten',
      NOR: 'Private meldinger',
    },
  },
]);

/*
 * Gives the caption for the contact entry in the requested language, which the edition kue narrows
 * to a technical contact.
 */
import { editionLabel } from './editionLabel';

const defaults = {
  GER: 'Kontakt',
  ENG: 'Contacts',
  ITA: 'Contacts',
  FRA: 'Contacts',
  HNG: 'Contacts',
  SP: 'Contacto',
  KOR: '문의하기',
  JAP: 'お問い合わせ',
  CIN: '联系我们',
  POL: 'Skontaktuj się z nami',
  RUS: 'Свяжитесь с нами',
  NLD: 'Contacten',
  NOR: 'Kontakter',
};

/**
 * In kue, the languages from GER to HNG share the German wording and the others have a
 * translation: InfoContactsName('ENG') gives Technischer Ansprechpartner, InfoContactsName('NLD')
 * gives Technisch contactpersoon.
 */
export const InfoContactsName = editionLabel(defaults, [
  {
    editions: ['kue'],
    use: {
      GER: 'Technischer Ansprechpartner',
      ENG: 'Technischer Ansprechpartner',
      ITA: 'Technischer Ansprechpartner',
      FRA: 'Technischer Ansprechpartner',
      HNG: 'Technischer Ansprechpartner',
      SP: 'Contacto técnico',
      KOR: '기술 담당자',
      JAP: '技術担当者',
      CIN: '技术联系人',
      POL: 'Kontakt techniczny',
      RUS: 'Контакт по техническим вопросам',
      NLD: 'Technisch contactpersoon',
      NOR: 'Teknisk kontaktperson',
    },
  },
]);

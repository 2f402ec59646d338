/*
 * Names the events in the requested language, with different words for the editions zurok7, kue
 * and qeo.
 */
import { editionLabel } from './editionLabel';

const defaults = {
  GER: 'Veranstaltungen',
  ENG: 'Events',
  ITA: 'Eventi',
  FRA: 'Événements',
  HNG: 'Események',
  SP: 'Eventos',
  KOR: '이벤트',
  JAP: 'イベント',
  CIN: '活动',
  POL: 'Wydarzenia',
  RUS: 'Cобытия',
  NLD: 'Evenementen',
  NOR: 'Arrangementer',
};

/**
 * zurok7 and kue bring a complete table of their own. qeo spreads defaults and then overrides GER
 * and NOR, so CalendarName('RUS') still gives the usual Russian word there. The spread has to stay
 * in front, or the defaults would overwrite both changes.
 */
export const CalendarName = editionLabel(defaults, [
  {
    editions: ['zurok7'],
    use: {
      GER: 'Termine & Geburtstage',
      ENG: 'Dates & Birthdays',
      ITA: 'Appuntamenti e compleanni',
      FRA: 'Dates et anniversaires',
      HNG: 'Programok és születésnapok',
      SP: 'Citas y cumpleaños',
      KOR: '일정 및 생일',
      JAP: '予定と誕生日',
      CIN: '日程和生日',
      POL: 'Terminy i urodziny',
      RUS: 'События и дни рождения',
      NLD: 'Agenda en verjaardagen',
      NOR: 'Avtaler og bursdager',
    },
  },
  {
    editions: ['kue'],
    use: {
      GER: 'Terminkalender',
      ENG: 'Appointment calendar',
      ITA: 'Calendario appuntamenti',
      FRA: 'Agenda',
      HNG: 'Eseménynaptár',
      SP: 'Agenda',
      KOR: '일정표',
      JAP: '予定表',
      CIN: '日程表',
      POL: 'Terminarz',
      RUS: 'Календарь событий',
      NLD: 'Agenda',
      NOR: 'Avtalekalender',
    },
  },
  {
    editions: ['qeo'],
    use: {
      ...defaults,
      GER: 'Termine',
      NOR: 'Hendelser',
    },
  },
]);

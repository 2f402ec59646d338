/*
 * Makes the events of the demo: single dates, weekly series and a day of workshops. `seedEvents`
 * states what is special about each event, takes the comers from the front of the member list and
 * lets `newEvent` fill in the rest. An event, its parts and the single dates of a series each have
 * an attendance of their own. Dates are reckoned from the day of seeding, so the calendar moves
 * along with it.
 */
import type { AttachmentRecord } from '../../src/api/AttachmentRecord';
import type { EventRecord, EventRegistration, EventVisibility, RecurringConfig } from '../../src/api/EventRecord';
import { image, pdf } from './attachments';
import { Chance, newId } from './chance';
import { formerMember, type Member } from './members';
import type { PollOption, PollQuestion } from './posts';
import { daysAgo, inDays } from './time';

/** Who takes part and who waits for a place, by their ids. */
export interface Attendance {
  members: { id: string; acceptedAt: string }[];
  /**
   * The id is called `user` here, but `id` among the members.
   */
  waitList: { user: string }[];
}

export interface EventPart extends Attendance {
  _id: string;
  title: string;
  description: string;
  location: string;
  start: string;
  end?: string;
  /**
   * Text with a decimal comma, such as '12,50', so it can't be reckoned with as it stands.
   */
  price?: string;
  /** 0: as many as like. */
  maxMembers: number;
  questions: PollQuestion[];
}

export interface EventGuest {
  _id: string;
  name: string;
  lastname: string;
  email: string;
  inviter: string;
  acceptedAt: string;
}

/** An event, or a series. `eventRecord` (routes/events.ts) makes of it what a reader gets. */
export interface Event extends Attendance {
  _id: string;
  title: string;
  description: string;
  location?: string;
  organizerMsg?: string;
  visibility: EventVisibility;
  /** Of a series: those of its first date. */
  startDate: string;
  endDate: string;
  /** True when the event has an end and shows it, whatever the name says. */
  hideEndDate: boolean;
  images: AttachmentRecord[];
  documents: AttachmentRecord[];
  videos: AttachmentRecord[];
  /** Circle ids. */
  invitedKreises: string[];
  invitedMails: string[];
  /** Member ids. */
  organizers: string[];
  /** Who created it. */
  sender: string;
  participantsLimit: number;
  registration?: EventRegistration;
  parts: EventPart[];
  /**
   * A guest is a whole record or a bare string, so check which before reading a field.
   */
  acceptedGuests: (EventGuest | string)[];
  recurringConfig?: RecurringConfig;
  recurringText?: EventRecord['recurringText'];
  /** Starts of dates that the rule has and the series hasn't. */
  removedDates: string[];
  /** In a series, who comes when: by the date's start. */
  dates: Partial<Record<string, Attendance>>;
}

/**
 * Two defaults depend on what is given: the end repeats the start, and the sender is the first
 * organizer, or '' without one. `werkstatt`, organized by Anna and Bert, is thus sent by Anna.
 * `fields` comes last, and a key set to undefined wins too: `offen` ends up without a location,
 * not with an empty one.
 */
export const newEvent = (fields: Partial<Event>): Event => ({
  _id: newId(),
  title: 'Neue Veranstaltung',
  description: '',
  location: '',
  organizerMsg: '',
  visibility: 'authorized_member',
  startDate: inDays(7),
  endDate: fields.startDate ?? inDays(7),
  hideEndDate: false,
  images: [],
  documents: [],
  videos: [],
  invitedKreises: [],
  invitedMails: [],
  organizers: [],
  sender: fields.organizers?.[0] ?? '',
  members: [],
  waitList: [],
  participantsLimit: 0,
  registration: { type: 'app' },
  parts: [],
  acceptedGuests: [],
  removedDates: [],
  dates: {},
  ...fields,
});

const options = (...titles: string[]): PollOption[] => titles.map((title) => ({ _id: newId(), title, voters: [] }));
/**
 * Free text uses the options in its own way: a written answer is an option, and its writer is the
 * voter.
 */
const question = (text: string, type: PollQuestion['type'], answers: PollOption[] = []): PollQuestion => ({ _id: newId(), text, type, isAnonym: false, options: answers });

/**
 * Expects at least nine comers. The excursion takes the first 3, which fills its `maxMembers`; the
 * dinner takes those at 2 to 8. The third person is therefore in both parts.
 */
const workshops = (coming: Attendance['members']): EventPart[] => [
  {
    _id: 'exkursion', title: 'Exkursion zur Mulde im Ostpark', description: 'Feste Schuhe und eine Regenjacke.', location: 'Ostpark, Eingang Heinrich-Wieland-Straße',
    start: inDays(17, 9), end: inDays(17, 12), price: '12,50', maxMembers: 3, members: coming.slice(0, 3), waitList: [],
    questions: [
      question('Wie kommst du hin?', 'single', options('Mit dem Rad', 'Mit der Bahn', 'Zu Fuß')),
      question('Was interessiert dich?', 'multi', options('Pflanzen', 'Rechenwege', 'Kosten & Förderung')),
      question('Was sollen wir noch wissen?', 'freeText', [{ _id: newId(), title: 'Ich komme mit Kinderwagen.', voters: [{ user: 'luna', time: daysAgo(1) }] }]),
    ],
  },
  {
    _id: 'abendessen', title: 'Gemeinsames Abendessen', description: 'Jeder zahlt selbst.', location: 'Wirtshaus am Bavariapark', start: inDays(17, 19), maxMembers: 0,
    members: coming.slice(2, 9), waitList: [], questions: [],
  },
];

/**
 * In the order of `getDay()`, where Sunday is 0.
 */
const weekdays = ['SU', 'MO', 'TU', 'WE', 'TH', 'FR', 'SA'];
const everyWeek = (...byweekday: string[]): RecurringConfig => ({ freq: 2, interval: 1, tzid: 'Europe/Berlin', byweekday });
/**
 * A date that can't be parsed has NaN as its weekday, finds nothing in the list and ends as 'MO'.
 */
const weekdayOf = (date: string) => weekdays[new Date(date).getDay()] ?? 'MO';
/** Of last week. */
const monday = -7 - ((new Date().getDay() + 6) % 7);

/**
 * Pairs of title and place. `as const` keeps them pairs, so that taking one apart gives two
 * strings and not possibly undefined ones.
 */
const occasions = [
  ['Baustellenbesuch', 'Treffpunkt: Haupteingang'], ['Vortrag: Bäume unter Stress', 'Stadtbibliothek'], ['Feierabendrunde', 'Gasthaus Zur Linde'],
  ['Sprechstunde Förderung', 'https://example.org/videoraum'], ['Spaziergang durchs Quartier', 'Marktplatz'],
] as const;

/** A busy association: 300 events this month, the others around it. */
function manyEvents(comers: (count: number) => Attendance['members']): Partial<Event>[] {
  // A `Chance` of its own, so making these events uses up no draws of the other seeds.
  const chance = new Chance(2310);
  const today = new Date().getDate();
  return Array.from({ length: 990 }, (_none, index) => {
    const [title, location] = chance.pick(occasions);
    // The first 300 fall on the 1st to 28th of the current month, days that every month has: on
    // the 10th, `day` runs from -9 to 18. The other 690 begin 32 days ahead, which is past the end
    // of any month.
    const day = index < 300 ? chance.between(1, 28) - today : chance.between(32, 360);
    // The id counts from 0 and the title from 1, so the title of `termin-0` ends in 1.
    return {
      _id: `termin-${index}`, title: `${title} ${index + 1}`, location, organizerMsg: 'Regionalgruppe', startDate: inDays(day, chance.between(8, 20)),
      organizers: ['bert'], invitedKreises: ['mitteilungen'], members: comers(chance.between(0, 12)),
    };
  });
}

export function seedEvents(members: Member[], isLarge = false): Event[] {
  // The demo accounts have registered for nothing yet.
  const others = members.filter(({ _id }) => !['anna', 'bert', 'cem', 'gabi', 'nora'].includes(_id));
  // Takes people from the front each time, so whoever is in `coming(3)` is also in `coming(12)`.
  // With fewer members than asked for, all of them come, and `seminar`, with 12 comers for 12
  // places, would no longer be full.
  const coming = (count: number) => others.slice(0, count).map(({ _id }) => ({ id: _id, acceptedAt: daysAgo(2) }));
  // The order matters to `seedComments`, which gives the first event the most comments. Both
  // series start on a day that their rule has: `lauftreff` on `monday`, which on a Wednesday is -7
  // - 2 = -9 days, and `chorprobe` by taking the weekday from its own start.
  return [
    {
      _id: 'jahrestagung', title: 'Jahrestagung „Stadt, Land, Regen“', location: 'Alte Kongresshalle, Theresienhöhe 15, München',
      organizerMsg: 'Bundesvorstand', startDate: inDays(24, 10), endDate: inDays(26, 16), hideEndDate: true, images: [image('meeting')],
      organizers: ['maximiliane', 'anna'], members: coming(38), participantsLimit: 180, invitedKreises: ['mitteilungen'],
      description: 'Drei Tage Vorträge, Exkursionen und die Mitgliederversammlung. Das Programm steht auf https://example.org/tagung',
    },
    {
      _id: 'radtour', title: 'Feierabend-Radtour zu drei Schwammplätzen', location: 'Treffpunkt: Gleisdreieck, Berlin', organizerMsg: 'Regionalgruppe Berlin-Brandenburg',
      startDate: inDays(6), images: [image('street'), image('park')], documents: [pdf('leitfaden', 'Leitfaden Regenwasser für Straßen & Plätze.pdf')],
      organizers: ['anna', 'bert'], members: coming(9), participantsLimit: 15, invitedKreises: ['schwammstadt', 'radverkehr'],
    },
    {
      _id: 'lauftreff', title: 'Lauftreff am Kanal', location: 'Maybachufer 1, Berlin', organizerMsg: 'Anna', startDate: inDays(monday, 18), endDate: inDays(monday, 19),
      hideEndDate: true, organizers: ['anna'], invitedKreises: ['schwammstadt'], recurringConfig: everyWeek('MO', 'WE', 'FR'),
    },
    {
      _id: 'stammtisch', title: 'Stammtisch Elbe', location: 'https://example.org/videoraum', organizerMsg: 'Cem', startDate: inDays(2),
      organizers: ['cem'], members: coming(3), invitedKreises: ['nachwuchs'],
    },
    {
      _id: 'chorprobe', title: 'Chorprobe', location: 'Gemeindesaal, Kastanienallee 40, Berlin', organizerMsg: 'Der Planerchor', startDate: inDays(-20, 18),
      endDate: inDays(-20, 20), hideEndDate: true, organizers: ['luna', 'anna'], invitedKreises: ['mitteilungen'],
      description: 'Neue Stimmen sind willkommen, vor allem tiefe.', recurringConfig: everyWeek(weekdayOf(inDays(-20))),
    },
    {
      _id: 'seminar', title: 'Seminar: Rechnen mit Starkregen', location: 'Online', organizerMsg: 'Fachgruppe Schwammstadt', startDate: inDays(9, 10),
      organizers: ['anna'], invitedKreises: ['schwammstadt'], participantsLimit: 12, members: coming(12),
      documents: [pdf('leitfaden', 'Leitfaden Regenwasser für Straßen & Plätze.pdf')],
    },
    {
      _id: 'messe', title: 'Messe „Grün in der Stadt“', location: 'Messe Essen, Halle 3', organizerMsg: 'Landesverband', startDate: inDays(30, 9),
      endDate: inDays(32, 17), hideEndDate: true, organizers: ['bert'], invitedKreises: ['mitteilungen'], visibility: 'all', images: [image('night')],
      registration: { type: 'event', value: 'Karten gibt es unter https://example.org/messe/karten' }, members: coming(5),
    },
    {
      _id: 'werkstatt', title: 'Werkstatt Regenwasser', location: 'Alte Kongresshalle, München', organizerMsg: 'Fachgruppe Schwammstadt',
      startDate: inDays(17, 9), endDate: inDays(17, 22), hideEndDate: true, organizers: ['anna', 'bert'], invitedKreises: ['schwammstadt'],
      images: [image('workshop')], parts: workshops(coming(12)),
    },
    {
      _id: 'offen', title: 'Offenes Treffen', location: undefined, organizerMsg: undefined, startDate: inDays(40), organizers: [formerMember],
      members: [{ id: formerMember, acceptedAt: daysAgo(90) }, ...coming(2)],
    },
    ...(isLarge ? manyEvents(coming) : []),
  ].map((event) => newEvent(event as Partial<Event>));
}

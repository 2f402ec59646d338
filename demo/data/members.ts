/*
 * Makes the people of the demo: eight written out by hand, the rest put together from lists of
 * names, places and jobs. `seedMembers` writes the known ones first, then lets `somebody` make the
 * others one by one. The random source and the portrait generators are shared by these calls and
 * move on as they are used, so the result depends on the order. `newMember` completes the records.
 */
import type { UserProfile } from '../../src/api/UserProfile';
import { image, pdf } from './attachments';
import { Chance, newId } from './chance';
import { lastnames, men, women } from './names';
import { allPlaces, towns, type Place } from './places';
import { daysAgo, hoursAgo, inDays } from './time';
import { membership, type Zorvel } from './zorvel';

/**
 * A member as the association knows it. `ownRecord` and `othersRecord` (routes/members.ts) decide what leaves it.
 * Circles, rights and contacts stand with the circles and requests.
 */
export interface Member extends Omit<UserProfile, 'kreise' | 'kreiseAdmin' | 'contact_list'> {
  firebaseID: string;
  email: string;
  password: string;
  /**
   * Guests are left out when circles, contacts and comments are seeded.
   */
  isGuest: boolean;
  name: string;
  lastname: string;
  /** Nobody signs in before the association has confirmed the registration. */
  active: boolean;
  /** Stands in the link that was mailed for a new password. */
  passwordLink?: string;
}

/**
 * The id is settled first because `firebaseID` and the mail address are built from it: `anna`
 * gives `rt-anna`. `fields` comes last, so a null given on purpose stays, as in Nora's
 * `acknowledgeAgb`.
 */
export function newMember(fields: Partial<Member>): Member {
  const _id = fields._id ?? newId();
  return {
    _id,
    firebaseID: `rt-${_id}`,
    email: `${_id}@example.org`,
    password: 'Demo-1234',
    active: true,
    isGuest: false,
    acknowledgeAgb: hoursAgo(500),
    name: '',
    lastname: '',
    showOnMap: true,
    privacy: { showPostsToGuests: 'ask' },
    ...fields,
  };
}

/**
 * The woman's title comes first, then the man's; `somebody` relies on that order.
 */
const jobs = [
  ['Stadtplanerin', 'Stadtplaner'], ['Landschaftsarchitektin', 'Landschaftsarchitekt'], ['Verkehrsplanerin', 'Verkehrsplaner'],
  ['Amtsleiterin', 'Amtsleiter'], ['Geoinformatikerin', 'Geoinformatiker'], ['Büroinhaberin', 'Büroinhaber'],
  ['Wissenschaftliche Mitarbeiterin', 'Wissenschaftlicher Mitarbeiter'], ['Moderatorin', 'Moderator'],
] as const;
const companies = [
  'Stadt Potsdam', 'Büro für Freiraum Lindqvist & Söhne', 'Planwerk Elbe GmbH', 'Landkreis Rosenheim', 'Grün & Raum Partnerschaft mbB',
  'Technische Hochschule', 'Verkehrsverbund Rhein-Ruhr', 'selbstständig',
] as const;
const interests = ['Baukultur', 'Radverkehr', 'Wandern', 'Klimaanpassung', 'Chorgesang', 'Fotografie', 'Beteiligung', 'Schwammstadt'];
const offices = [['Vorsitz'], ['Stellvertretender Vorsitz'], ['Kasse', 'Schriftführung']];
/**
 * One of three shapes that interests have in the seed: Bert's has `title` instead of `titel`, and
 * Cem's are plain strings.
 */
const interest = (titel: string) => ({ _id: newId(), titel });

/**
 * The 'ß' is replaced first, since NFD does not take it apart. An umlaut does come apart, and its
 * dots turn into a hyphen: 'Jörg Weiß' becomes `jo-rg-weiss`. Equal names give equal ids, so
 * `somebody` adds the index.
 */
const idFrom = (text: string) =>
  text.toLowerCase().replaceAll('ß', 'ss').normalize('NFD').replace(/[^a-z]+/g, '-').replace(/^-|-$/g, '');

/** Whoever has left stays in what is older: likes, votes, circles, events. There is no record of him any more. */
export const formerMember = 'ausgetreten';

/** The portraits of women (w) or men (m) in files/avatars that nobody has yet. Only when all are taken, they go round again. */
function* freePortraits(kind: 'w' | 'm', taken: (string | undefined)[]): Generator<string, never> {
  const all = Array.from({ length: 18 }, (_none, index) => `${kind}${String(index + 1).padStart(2, '0')}.webp`);
  // With `w03` and `w13` taken, 16 portraits of women go round; with `m04` taken, 17 of men. At
  // least one must be free, or this loop would turn for ever without handing one out.
  for (;;) yield* all.filter((portrait) => !taken.includes(portrait));
}

function somebody(index: number, chance: Chance, places: [Place, ...Place[]], units: Map<string, Zorvel>, portraits: Generator<string, never>[]): Member {
  const isWoman = index % 2 === 0;
  const name = chance.pick(isWoman ? women : men);
  const lastname = chance.pick(lastnames);
  const { unit, postcode, city: wohnort } = chance.pick(places);
  const job = chance.pick(jobs);
  // Every seventh holds an office, in turns: index 3 gets the first entry of `offices`, 10 the
  // second, 17 the third.
  const charge = index % 7 === 3 ? offices[index % offices.length] : ['Mitglied'];
  const zorv = [unit, ...(chance.happens(0.25) ? ['freiraum'] : []), ...(chance.happens(0.2) ? ['nachwuchs'] : [])];
  // The birthday is drawn in years of 365 days: 30 years and 100 days make 11050 days, and the
  // time of day is cut off. A portrait is fetched only when a photo is due, so none is used up in
  // vain.
  return newMember({
    _id: `${idFrom(`${name} ${lastname}`)}-${index}`,
    name,
    lastname,
    title: chance.happens(0.15) ? 'Dr.' : undefined,
    photo: chance.happens(0.8) ? portraits[index % 2]?.next().value : undefined,
    birthday: daysAgo(365 * chance.between(24, 78) + chance.between(0, 364)).slice(0, 10),
    showBirthday: chance.happens(0.6),
    postcode,
    wohnort,
    country: 'DE',
    zorv: zorv.flatMap((id) => units.get(id) ?? []).map((each) => membership(each, { charge, rezeptionsdatum: daysAgo(chance.between(200, 9000)) })),
    beruf: [{ name: job[isWoman ? 0 : 1], company: chance.pick(companies), industry: 'Architektur und Bauwesen', start: '2018-04' }],
    interessen: chance.some(interests, 3).map(interest),
  });
}

/**
 * `size` includes the eight known ones. It should be at least 41, because the special cases
 * further down sit at 30, 31 and 32 among the others.
 */
export function seedMembers(zorvel: Zorvel[], size: number): Member[] {
  const chance = new Chance(7);
  const units = new Map(zorvel.map((unit) => [unit._id, unit]));
  const of = (...ids: string[]) => ids.flatMap((id) => units.get(id) ?? []).map((unit) => membership(unit));
  // Together they hold the different shapes of a record: positions as a list with the current one
  // first (Anna) or as flat fields (Nora), starts written '2015-03', '10/2009' or in full, and an
  // unverified membership (Bert), which `confirmed` leaves out.
  const known = [
    {
      _id: 'anna', name: 'Anna', lastname: 'Müller', photo: 'anna.webp', birthday: '1986-05-17', showBirthday: true,
      street: 'Kastanienallee 12', postcode: '10405', wohnort: 'Berlin', country: 'DE', mobilfunknummer: '+4915112345678',
      zorv: of('berlin', 'freiraum'), interessen: ['Schwammstadt', 'Radverkehr'].map(interest),
      beruf: [
        { name: 'Landschaftsarchitektin', company: 'Grün & Raum Partnerschaft mbB', industry: 'Architektur und Bauwesen', start: '2015-03' },
        { _id: newId(), name: 'Werkstudentin', company: 'Stadt Potsdam', industry: 'Architektur und Bauwesen', start: '10/2009', end: '3/2012' },
        { _id: newId(), name: 'Gärtnerin', company: 'Gärtnerei Sonnenhof', description: 'Ausbildung', start: '2005-08-01T12:00:00.000Z', end: '2008-07-31T12:00:00.000Z' },
      ],
      education: [
        { hochschule: 'Technische Universität Berlin', studiengang: 'Landschaftsarchitektur', abschluss: 'Master' },
        { hochschule: 'Hochschule Anhalt', studiengang: 'Landschaftsarchitektur und Umweltplanung', abschluss: 'Bachelor' },
      ],
      socialMedia: [
        { label: 'LinkedIn', value: 'https://www.example.com/in/anna-mueller' },
        { label: 'TikTok', value: 'https://www.example.com/@anna.plant' },
        { label: 'Gartenforum', value: 'forum.example.org/anna' },
      ],
      attachments: { link: 'https://anna.example.org', image: [image('park')], video: [], pdf: [pdf('herbst', 'Programm.pdf')] },
      subjectSuggestion: 'standard',
      bio: 'Ich plane Parks, die auch nach einem Wolkenbruch noch Parks sind. 🌱',
    },
    {
      _id: 'bert', name: 'Bert', lastname: 'Özdemir-Lindqvist', photo: 'bert.webp', postcode: '45127', wohnort: 'Essen', country: 'DE',
      zorv: [...of('rhein-ruhr'), ...of('freiraum').map((unit) => ({ ...unit, verified: 0 as const })), ...of('nachwuchs').map((unit) => ({ ...unit, charge: 'Kasse' }))],
      interessen: [{ title: 'Baukultur' }],
      mailingNotifyOptions: { comments: { enabled: false, disabledTo: inDays(90) }, contactRequests: { enabled: true }, messages: { enabled: true } },
      subjectSuggestion: 'optional',
      privacy: { showPostsToGuests: 'yes' as const },
      beruf: [{ name: 'Verkehrsplaner', company: 'Verkehrsverbund Rhein-Ruhr', start: '2011-09' }],
    },
    { _id: 'cem', name: 'Cem', lastname: "O'Connor", postcode: '20359', wohnort: 'Hamburg', country: 'DE', zorv: of('hamburg', 'nachwuchs'), interessen: ['Fotografie', 'Wandern'] },
    { _id: 'gabi', name: 'Gabi', lastname: 'Gast', isGuest: true, postcode: '04109', wohnort: 'Leipzig', country: 'DE', zorv: of('leipzig') },
    {
      _id: 'nora', name: 'Nora', lastname: 'Neu', acknowledgeAgb: null, wohnort: 'Erfurt', country: 'DE', zorv: [],
      beruf: 'Stadtplanerin', firma: 'Stadt Erfurt', branche: 'Architektur und Bauwesen', bereich: 'Architektur', job_start: '4/2019',
      additionalBeruf: [{ name: 'Praktikantin', company: 'Planwerk Elbe GmbH', start: '3/2018', end: '8/2018' }],
    },
    {
      _id: 'maximiliane', name: 'Maximiliane-Charlotte', lastname: 'Freifrau von Hohenstein-Wackerbarth zu Schönbrunn', title: 'Prof. Dr.-Ing.',
      photo: 'w03.webp', wohnort: 'Garmisch-Partenkirchen', country: 'DE', zorv: of('muenchen', 'freiraum'),
    },
    { _id: 'luna', name: 'Luna 🌻', lastname: 'Grün', photo: 'w13.webp', wohnort: 'Berlin', country: 'DE', zorv: of('berlin', 'nachwuchs') },
    { _id: 'bo', name: 'Bo', lastname: 'Li', photo: 'm04.webp', wohnort: 'Köln', country: 'DE', zorv: of('rhein-ruhr') },
  ].map(newMember);
  const taken = known.map(({ photo }) => photo);
  // Women first, because `somebody` takes the generator at `index % 2` and makes a woman of every
  // even index.
  const portraits = [freePortraits('w', taken), freePortraits('m', taken)];
  const places = size > 1000 ? allPlaces : towns;
  const others = Array.from({ length: size - known.length }, (_none, index) => somebody(index, chance, places, units, portraits));
  // Of one member nothing but the name is known.
  others[30] = newMember({ _id: 'wanda', name: 'Wanda', lastname: 'Vogt', photo: undefined, wohnort: undefined, zorv: undefined, beruf: undefined, interessen: undefined });
  // Two members abroad, with four-digit postcodes. Where the demo is too small to have them, the
  // change goes to an empty object and is lost.
  Object.assign(others[31] ?? {}, { postcode: '6900', wohnort: 'Bregenz', country: 'AT' });
  Object.assign(others[32] ?? {}, { postcode: '8004', wohnort: 'Zürich', country: 'CH' });
  // The known ones stay in front: `seedEvents` takes its comers from there, so Maximiliane, Luna
  // and Bo are the first to come.
  return [...known, ...others];
}

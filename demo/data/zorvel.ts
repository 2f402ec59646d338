/*
 * Builds the organisation units of the demo and the entries by which members belong to them. Each
 * hand-written unit passes through locate, which adds coordinates, and then through newZorvel,
 * which fills the gaps; the generated ones need only the latter. Several seeds are uneven on
 * purpose of their shape: plain texts beside objects, a missing functionSet, an empty name.
 * Readers of this data have to cope with all of these.
 */
import type { ZorvMembership } from '../../src/api/UserProfile';
import { storedFiles } from '../server/storedFiles';
import { newId } from './chance';
import { formerMember } from './members';
import { towns, type Place } from './places';

/** An organisation unit. The regional groups are the home of the members; whoever likes joins a working group too. */
export interface Zorvel {
  _id: string;
  zorvelname: string;
  /** Guests may choose it when they register. */
  openToGuests: boolean;
  /** Asked of whoever says to belong to it. */
  logincode: string;
  /**
   * Member ids. One may belong to somebody who has left, as in rhein-ruhr, so looking it up can
   * find nobody.
   */
  admins: string[];
  /** Of the first set the members choose their functions in the unit. Older records have texts. */
  functionSet?: { functions: (string | { name: string })[] }[];
  /** Shown on the map. */
  geolocation?: Pick<Place, 'latitude' | 'longitude'>;
  /** In older records plain addresses. */
  photo?: (string | { url: string; thumb: string; key: string })[];
  description?: string;
  email?: string;
  locationName?: string;
  establishmentDate?: string;
  organization?: string;
  geo?: { location?: { address?: string; zipCode?: string; city?: string; country?: string } };
  website?: string;
  allowMembersChangePhoto?: boolean;
  allowMembersEditDescription?: boolean;
  allowMembersChangeMailAddress?: boolean;
}

/**
 * Used in both shapes that functionSet allows: newZorvel wraps each name in an object, hamburg
 * takes the plain texts.
 */
const offices = ['Vorsitz', 'Stellvertretender Vorsitz', 'Kasse', 'Schriftführung', 'Mitglied'];

/**
 * The given fields come last and win even when undefined: bodensee thus has no functions at all,
 * while muenchen, which leaves the key out, gets the offices.
 */
export const newZorvel = (fields: Partial<Zorvel>): Zorvel => ({
  _id: newId(),
  zorvelname: 'Neue Gruppe',
  openToGuests: true,
  logincode: 'DEMO',
  admins: [],
  functionSet: [{ functions: offices.map((name) => ({ name })) }],
  ...fields,
});

/**
 * The paths mirror where drawFiles.ts saves its scenes, so a name used here must be drawn there
 * too.
 */
const photo = (name: string) => ({ url: `${storedFiles}/feeds/${name}.webp`, thumb: `${storedFiles}/feeds/thumb/${name}.webp`, key: name });

/** The regional groups stand where their first town is. */
const locate = (unit: Partial<Zorvel>): Partial<Zorvel> => {
  // The order of towns matters, since find stops at the first match. Units without a town, such as
  // the working groups, fall back to {} so that the destructuring does not throw.
  const { latitude, longitude } = towns.find((town) => town.unit === unit._id) ?? {};
  // The unit is spread last, so a geolocation of its own would beat the one of the town.
  return latitude && longitude ? { geolocation: { latitude, longitude }, ...unit } : unit;
};

/**
 * The ten written units are there in either size; isLarge adds ortsgruppe-1 to ortsgruppe-290,
 * which makes 300.
 */
export const seedZorvel = (isLarge: boolean) => [
  ...[
    {
      _id: 'berlin',
      zorvelname: 'Regionalgruppe Berlin-Brandenburg',
      admins: ['anna'],
      photo: [photo('meeting'), photo('park'), photo('model')],
      description:
        '<p>Wir treffen uns <b>jeden ersten Dienstag im Monat</b>, sehen uns Baustellen an und reden über Entwürfe, die noch keine sind.</p>'
        + '<ul><li>Baustellenbesuche</li><li>Werkstattgespräche</li><li>Sommerfest am Wasser</li></ul><p>Neue sind willkommen, auch ohne Anmeldung.</p>',
      email: 'berlin@example.org',
      locationName: 'Haus der Landschaft, Saal im 2. Stock',
      establishmentDate: '14. Mai 1962',
      organization: 'Jeden ersten Dienstag im Monat, 19 Uhr',
      geo: { location: { address: 'Lindenstraße 20', zipCode: '10969', city: 'Berlin', country: 'Deutschland' } },
      website: 'www.example.org/berlin',
      allowMembersChangePhoto: true,
    },
    {
      _id: 'hamburg',
      zorvelname: 'Regionalgruppe Hamburg und Schleswig-Holstein',
      functionSet: [{ functions: offices }],
      photo: [photo('bridge').url],
      description: '<p>Zwischen Elbe und Förde. Wer mag, kommt zum Stammtisch.</p>',
      email: 'nord@example.org',
      organization: 'Letzter Donnerstag im Monat',
      allowMembersEditDescription: true,
    },
    {
      _id: 'rhein-ruhr',
      zorvelname: 'Regionalgruppe Rhein-Ruhr',
      admins: ['bert', formerMember],
      photo: [photo('night')],
      description: '<p>Planen, wo die Städte ineinander übergehen.</p>',
      email: 'rhein-ruhr@example.org',
      geo: { location: { city: 'Essen' } },
    },
    { _id: 'muenchen', zorvelname: 'Regionalgruppe München und Oberbayern' },
    { _id: 'leipzig', zorvelname: 'Regionalgruppe Mitteldeutschland' },
    { _id: 'bodensee', zorvelname: 'Regionalgruppe Bodensee-Alpenrhein', functionSet: undefined },
    { _id: 'stuttgart', zorvelname: 'Regionalgruppe Württemberg' },
    { _id: 'freiraum', zorvelname: 'Fachgruppe Freiraum- und Landschaftsplanung', openToGuests: false },
    { _id: 'nachwuchs', zorvelname: 'Junge Planerinnen und Planer', openToGuests: false },
    { _id: 'aufgeloest', zorvelname: '' },
  ].map((unit) => newZorvel(locate(unit))),
  ...Array.from({ length: isLarge ? 290 : 0 }, (_none, index) => newZorvel({ _id: `ortsgruppe-${index + 1}`, zorvelname: `Ortsgruppe ${index + 1}` })),
];

/**
 * Id and name are copied, so renaming a unit later does not by itself reach memberships made
 * before. What is passed as further wins over the defaults, for instance verified: 0 for somebody
 * who still waits.
 */
export const membership = ({ _id, zorvelname }: Pick<Zorvel, '_id' | 'zorvelname'>, further: Partial<ZorvMembership> = {}): ZorvMembership => ({
  _id,
  zorvelname,
  charge: ['Mitglied'],
  status: 'Ordentliches Mitglied',
  verified: 1,
  allowUnsubscribe: true,
  ...further,
});

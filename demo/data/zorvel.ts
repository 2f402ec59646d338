import type { ZorvMembership } from '../../src/api/UserProfile';
import { newId } from './chance';

/** An organisation unit. The regional groups are the home of the members; whoever likes joins a working group too. */
export interface Zorvel {
  _id: string;
  zorvelname: string;
  /** Guests may choose it when they register. */
  openToGuests: boolean;
  /** Asked of whoever says to belong to it. */
  logincode: string;
  admins: string[];
  /** Of the first set the members choose their functions in the unit. Older records have texts. */
  functionSet?: { functions: (string | { name: string })[] }[];
}

const offices = ['Vorsitz', 'Stellvertretender Vorsitz', 'Kasse', 'Schriftführung', 'Mitglied'];

export const newZorvel = (fields: Partial<Zorvel>): Zorvel => ({
  _id: newId(),
  zorvelname: 'Neue Gruppe',
  openToGuests: true,
  logincode: 'DEMO',
  admins: [],
  functionSet: [{ functions: offices.map((name) => ({ name })) }],
  ...fields,
});

export const seedZorvel = () =>
  [
    { _id: 'berlin', zorvelname: 'Regionalgruppe Berlin-Brandenburg', admins: ['anna'] },
    { _id: 'hamburg', zorvelname: 'Regionalgruppe Hamburg und Schleswig-Holstein', functionSet: [{ functions: offices }] },
    { _id: 'rhein-ruhr', zorvelname: 'Regionalgruppe Rhein-Ruhr', admins: ['bert'] },
    { _id: 'muenchen', zorvelname: 'Regionalgruppe München und Oberbayern' },
    { _id: 'leipzig', zorvelname: 'Regionalgruppe Mitteldeutschland' },
    { _id: 'bodensee', zorvelname: 'Regionalgruppe Bodensee-Alpenrhein', functionSet: undefined },
    { _id: 'stuttgart', zorvelname: 'Regionalgruppe Württemberg' },
    { _id: 'freiraum', zorvelname: 'Fachgruppe Freiraum- und Landschaftsplanung', openToGuests: false },
    { _id: 'nachwuchs', zorvelname: 'Junge Planerinnen und Planer', openToGuests: false },
    { _id: 'aufgeloest', zorvelname: '' },
  ].map(newZorvel);

export const membership = ({ _id, zorvelname }: Pick<Zorvel, '_id' | 'zorvelname'>, further: Partial<ZorvMembership> = {}): ZorvMembership => ({
  _id,
  zorvelname,
  charge: ['Mitglied'],
  status: 'Ordentliches Mitglied',
  verified: 1,
  allowUnsubscribe: true,
  ...further,
});

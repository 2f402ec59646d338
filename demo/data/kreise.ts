/*
 * Sets up the circles of the demo and who belongs to them. `seedKreise` reads the members, puts
 * fixed people and often a random share of the others into a circle, and `newKreis` completes it.
 * A circle holds ids only, and the member records stay as they are. The circles' own ids are used
 * elsewhere: events invite by them, and `seedComments` looks up a post's readers by them.
 */
import type { KreisRecord } from '../../src/api/kreise';
import { Chance, newId } from './chance';
import { formerMember, type Member } from './members';
import { storedFiles } from '../server/storedFiles';

/** A circle: a topic's own members and posts. */
export interface Kreis {
  _id: string;
  name: string;
  description?: string;
  /** Into a circle "request" its admins let people in; of a "private" one only its members know. */
  privacyStatus: 'open' | 'request' | 'private';
  /**
   * Comes in several shapes, and the seed uses three: one picture, a list of them, and a plain
   * address.
   */
  photo?: KreisRecord['photo'];
  /** The unit whose members can't leave it. */
  zorvelname?: string;
  /** Member ids. */
  members: string[];
  admins: string[];
  creator?: string;
  allowUnsubscribe: boolean;
  onlyAdminsPost: boolean;
  notificationSettings: { push: string; email: string };
  /** What its admins may do besides pinning. */
  permissions: string[];
}

/**
 * The creator is the first admin unless `fields` names one; without admins it stays undefined.
 */
export const newKreis = (fields: Partial<Kreis>): Kreis => ({
  _id: newId(),
  name: 'Neuer Kreis',
  description: '',
  privacyStatus: 'open',
  members: [],
  admins: [],
  creator: fields.admins?.[0],
  allowUnsubscribe: true,
  onlyAdminsPost: false,
  notificationSettings: { push: 'single', email: 'summary-once' },
  permissions: ['DELETE_POSTS'],
  ...fields,
});

/**
 * Full size and preview go by the same file name in two folders.
 */
const picture = (name: string) => ({ url: `${storedFiles}/feeds/${name}`, thumb: `${storedFiles}/feeds/thumb/${name}` });

/** Somebody asks to be let into a circle. */
interface KreisRequest {
  _id: string;
  /** The circle's id. */
  target: string;
  sender: string;
}
export const newKreisRequest = (fields: Partial<KreisRequest>): KreisRequest => ({ _id: newId(), target: '', sender: '', ...fields });

export function seedKreise(members: Member[], isLarge: boolean): Kreis[] {
  const chance = new Chance(11);
  // Guests belong to no circle, not even to `mitteilungen`, which takes everyone else.
  const ids = members.filter(({ isGuest }) => !isGuest).map(({ _id }) => _id);
  // The share is reckoned from all ids, and the Set drops whoever is in twice. From 200 ids a
  // share of 0.25 asks for 50; with two known people, one of them also drawn, 51 are in.
  const joined = (known: string[], share: number) => [...new Set([...known, ...chance.some(ids, Math.floor(ids.length * share))])];
  // The circles draw from `chance` one after the other, so moving one can change who is in the
  // next. In the large demo Anna is in every fifth extra circle (index 0, 5, 10 and so on), 60 of
  // 300.
  return [
    {
      _id: 'schwammstadt', name: 'Schwammstadt', admins: ['anna'], members: joined(['anna', 'bert', 'luna'], 0.5), photo: picture('park.webp'),
      description: 'Regenwasser halten, wo es fällt: Beispiele, Rechenwege und Förderung.',
    },
    {
      _id: 'radverkehr', name: 'Rad- und Fußverkehr', admins: ['bert'], members: joined(['anna', 'bert', 'cem'], 0.4), photo: picture('street.webp'),
      description: 'Breite Wege, sichere Kreuzungen, gute Argumente.',
    },
    {
      _id: 'wettbewerbe', name: 'Wettbewerbe & Ausschreibungen', privacyStatus: 'request' as const, admins: ['maximiliane'],
      members: joined(['bert', 'maximiliane'], 0.25), description: 'Auslobungen, Preisgerichte und Mitstreiter. Beitritt auf Anfrage.',
    },
    {
      _id: 'vorstand', name: 'Vorstand', privacyStatus: 'private' as const, admins: ['anna', 'maximiliane'], members: ['anna', 'maximiliane', 'luna'],
      description: 'Vorlagen und Beschlüsse des Vorstands.', photo: picture('meeting.webp'),
    },
    {
      _id: 'mitteilungen', name: 'Mitteilungen der Geschäftsstelle', admins: ['maximiliane', 'bo'], members: ids, allowUnsubscribe: false,
      onlyAdminsPost: true, notificationSettings: { push: 'always_on', email: 'always_on' }, description: 'Was alle wissen sollten.',
    },
    {
      _id: 'nachwuchs', name: 'Junge Planer:innen 🌱', admins: ['cem'], members: joined(['cem', 'luna'], 0.2),
      description: 'Studium, erste Stelle, Kammereintrag und ein Feierabendgetränk.',
    },
    {
      _id: 'denkmal', name: 'Denkmal und Umbau', admins: ['bo'], members: joined(['bo'], 0.15).filter((id) => id !== 'bert'), description: '',
      photo: `${storedFiles}/feeds/thumb/tower.webp`,
    },
    {
      _id: 'berlin-forum', name: 'Forum Berlin-Brandenburg', zorvelname: 'Regionalgruppe Berlin-Brandenburg', admins: ['luna'], members: joined(['anna', 'luna'], 0.1),
      photo: [picture('tram.webp'), picture('night.webp')],
    },
    ...Array.from({ length: isLarge ? 300 : 0 }, (_none, index) => ({ name: `Kreis ${index + 1}`, members: index % 5 ? ['bo'] : ['anna', 'bo'], admins: ['bo'] })),
    { _id: 'altbestand', name: 'Altbestand', description: undefined, photo: undefined, admins: [formerMember], members: [formerMember] },
  ].map(newKreis);
}

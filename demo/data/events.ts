import type { AttachmentRecord } from '../../src/api/AttachmentRecord';
import { image } from './attachments';
import { newId } from './chance';
import { formerMember, type Member } from './members';
import { daysAgo, inDays } from './time';

export interface Event {
  _id: string;
  title: string;
  description: string;
  location?: string;
  organizerMsg?: string;
  visibility: 'invited_member' | 'authorized_member' | 'verified_member' | 'all';
  startDate: string;
  endDate: string;
  /** True when the event has an end and shows it, whatever the name says. */
  hideEndDate: boolean;
  images: AttachmentRecord[];
  documents: AttachmentRecord[];
  videos: AttachmentRecord[];
  /** Circle ids. */
  invitedKreises: string[];
  /** Member ids; the first one created the event. */
  organizers: string[];
  members: { id: string; acceptedAt: string }[];
  participantsLimit: number;
}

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
  organizers: [],
  members: [],
  participantsLimit: 0,
  ...fields,
});

export function seedEvents(members: Member[]): Event[] {
  const coming = (count: number) => members.slice(0, count).map(({ _id }) => ({ id: _id, acceptedAt: daysAgo(2) }));
  return [
    {
      _id: 'jahrestagung', title: 'Jahrestagung „Stadt, Land, Regen“', location: 'Alte Kongresshalle, Theresienhöhe 15, München',
      organizerMsg: 'Bundesvorstand', startDate: inDays(24, 10), endDate: inDays(25, 16), hideEndDate: true, images: [image('meeting')],
      organizers: ['maximiliane', 'anna'], members: coming(38), participantsLimit: 180, invitedKreises: ['mitteilungen'],
      description: 'Zwei Tage Vorträge, Exkursionen und die Mitgliederversammlung.',
    },
    {
      _id: 'radtour', title: 'Feierabend-Radtour zu drei Schwammplätzen', location: 'Treffpunkt: Gleisdreieck, Berlin', organizerMsg: 'Regionalgruppe Berlin-Brandenburg',
      startDate: inDays(6), images: [image('street')], organizers: ['anna'], members: coming(9), participantsLimit: 15, invitedKreises: ['schwammstadt', 'radverkehr'],
    },
    {
      _id: 'stammtisch', title: 'Stammtisch Elbe', location: 'https://example.org/videoraum', organizerMsg: 'Cem', startDate: inDays(2),
      organizers: ['cem'], members: coming(3), invitedKreises: ['nachwuchs'],
    },
    {
      _id: 'offen', title: 'Offenes Treffen', location: undefined, organizerMsg: undefined, startDate: inDays(40), organizers: [formerMember],
      members: [{ id: formerMember, acceptedAt: daysAgo(90) }, ...coming(2)],
    },
  ].map((event) => newEvent(event as Partial<Event>));
}

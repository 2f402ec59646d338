/*
 * Lists the units, shows one, and changes its fields and its members. What someone may change is
 * decided field by field in mayChange, and the right to add or remove members is derived from it.
 * A membership is stored with the member and not with the unit, so adding and removing write to
 * member.zorv.
 */
import type { ZorvelRecord } from '../../src/api/zorvel';
import type { Association } from '../data/association';
import { confirmed } from '../data/memberValues';
import type { Member } from '../data/members';
import { membership, type Zorvel } from '../data/zorvel';
import { refuse } from '../server/answers';
import { get, open, patch, put, type Call } from '../server/router';
import { lineOf } from './members';

const nameOf = ({ zorvelname }: Zorvel) => zorvelname || undefined;

/** Of an admin, each membership names its unit by the id. */
function adminOf(data: Association, id: string) {
  // If lineOf finds nobody, the entry stays in the list with an undefined user.
  const line = lineOf(data, id);
  return { user: line && { ...line, zorv: line.zorv?.map((each) => ({ ...each, zorvelname: each._id })) } };
}

const recordOf = (data: Association, unit: Zorvel): ZorvelRecord => {
  // The fields named here are kept out of the answer, among them the logincode; the rest goes to
  // whoever may read the unit.
  const { openToGuests, logincode, functionSet, geolocation, admins, ...record } = unit;
  return { ...record, admins: admins.map((id) => adminOf(data, id)) };
};

/** What members of a unit may change who don't administer it, by what allows it. */
const openFields = {
  photo: 'allowMembersChangePhoto',
  description: 'allowMembersEditDescription',
  email: 'allowMembersChangeMailAddress',
} as const;
const adminFields = ['locationName', 'establishmentDate', 'organization', 'geo'];

function mayChange(unit: Zorvel, me: Member, field: string) {
  // Admins needn't belong to the unit and don't depend on its switches, but fields outside both
  // lists are closed to them as well.
  if (unit.admins.includes(me._id)) return field in openFields || adminFields.includes(field);
  const belongs = confirmed(me).some(({ _id }) => _id === unit._id);
  // A member may send photo while allowMembersChangePhoto is on; organization has no switch, so it
  // is refused.
  return belongs && Object.entries(openFields).some(([name, allows]) => name === field && unit[allows]);
}

/**
 * One open field is enough: admins pass, and so do confirmed members as soon as one of the three
 * switches is on.
 */
const mayChooseMembers = (unit: Zorvel, me: Member) => Object.keys(openFields).some((field) => mayChange(unit, me, field));

/** Photos are sent by their addresses. */
const storedPhotos = (known: Zorvel['photo'] = [], sent: Zorvel['photo'] = []) =>
  sent.map((photo) => {
    const url = typeof photo === 'string' ? photo : photo.url;
    // A photo that is already known keeps its stored thumb and key. The sent list sets the order,
    // and photos missing from it are dropped.
    return known.find((each) => (typeof each === 'string' ? each : each.url) === url) ?? { url, thumb: url, key: url };
  });

function chosen({ data, me, params }: Call<'id' | 'memberId', Member>) {
  const unit = data.zorvel.find(params.id);
  if (!mayChooseMembers(unit, me)) return refuse(403, 'Die Mitglieder dieser Gruppe ändern nur ihre Verantwortlichen.');
  return { unit, member: data.members.find(params.memberId) };
}

export const zorvelRoutes = [
  open.get('/zorvel-names', ({ data, query }) =>
    data.zorvel
      .where(({ openToGuests }) => openToGuests || query.guest !== 'true')
      .map((unit) => ({ _id: unit._id, zorvelname: nameOf(unit) }))),
  get('/request-zorvel', ({ data }) =>
    data.zorvel.where(({ zorvelname }) => Boolean(zorvelname)).map(({ _id, zorvelname, functionSet }) => ({ _id, zorvelname, functionSet }))),
  get('/zorvel/:id', ({ data, me, params }) => {
    if (me.isGuest) return refuse(403, 'Gruppen sind nur für Mitglieder einsehbar.');
    return recordOf(data, data.zorvel.find(params.id));
  }),
  patch('/zorvel/:id', ({ data, me, params, sent }) => {
    const unit = data.zorvel.find(params.id);
    const { photo, ...fields } = sent<Zorvel>();
    // One forbidden field refuses the whole change before anything is written.
    const refused = Object.keys(sent<Zorvel>()).find((field) => !mayChange(unit, me, field));
    if (refused) return refuse(403, 'Das ändern nur die Verantwortlichen der Gruppe.');
    // Without photo the stored pictures stay; an empty list removes them.
    return recordOf(data, data.zorvel.change(unit._id, photo ? { ...fields, photo: storedPhotos(unit.photo, photo) } : fields));
  }),
  put('/zorvel/:id/add-member/:memberId', (call) => {
    const { unit, member } = chosen(call);
    // The old membership is taken out first, so adding someone twice leaves a single, renewed
    // entry at the end.
    member.zorv = [...(member.zorv ?? []).filter(({ _id }) => _id !== unit._id), membership(unit)];
    return true;
  }),
  put('/zorvel/:id/remove-member/:memberId', (call) => {
    const { unit, member } = chosen(call);
    member.zorv = member.zorv?.filter(({ _id }) => _id !== unit._id);
    return true;
  }),
];

/*
 * Serves and changes member records. ownRecord builds the view a member gets of himself;
 * othersRecord narrows that, and the answer to guests narrows it again, so a new member field
 * reaches other members unless it is taken out there. Profile edits go through save, which writes
 * into the stored member but holds back the fixed fields. A new email address waits in
 * unverifiedFields until the confirm route finds it there and moves it to email.
 */
import type { UserProfile } from '../../src/api/UserProfile';
import type { Association } from '../data/association';
import type { Member } from '../data/members';
import { newId } from '../data/chance';
import { envelope, refuse } from '../server/answers';
import { get, open, patch, post, put, type Call } from '../server/router';
import { contactsOf } from './contacts';
import { saveMemberships } from './memberships';
import { keepPicture } from './uploads';

type OwnCall = Pick<Call<string, Member>, 'data' | 'me' | 'origin'>;

/** All that a member sees of the own record. */
export function ownRecord(data: Association, member: Member): UserProfile {
  // Taken out here, these two stay out of every view built on this one. The password is blanked
  // further down instead of removed, so the key remains.
  const { active, passwordLink, ...record } = member;
  // Circle membership is read from the circles' own lists, which is why kreise and kreiseAdmin are
  // computed on each call and any values on the member are overwritten.
  const kreise = data.kreise.where(({ members }) => members.includes(member._id));
  return {
    ...record,
    password: '',
    kreise: kreise.map(({ _id }) => _id),
    kreiseAdmin: kreise.filter(({ admins }) => admins.includes(member._id)).map(({ _id }) => ({ kreise: _id })),
    contact_list: contactsOf(data, member._id),
    sent_contact_request: data.requests.where(({ sender }) => sender === member._id).map(({ receiver }) => ({ id: receiver })),
  };
}

/** What other members see. */
export function othersRecord(data: Association, member: Member): UserProfile {
  // The names listed are what gets dropped; whatever is not listed passes through. Inside this
  // function open is the remaining record and hides the imported router helper.
  const {
    password, kreiseAdmin, sent_contact_request, acknowledgeAgb, askForBirthday, birthday, cookie, kreiseSettings,
    mailingNotifyOptions, muteList, privacy, subjectSuggestion, unsubscribe_magazine, unverifiedFields, ...open
  } = ownRecord(data, member);
  // The birthday was taken out above with the rest and comes back just for members who chose to
  // show it.
  return { ...open, birthday: member.showBirthday ? birthday : undefined };
}

/** A member in one line of a list. */
export function lineOf({ members }: Association, id: string) {
  // An unknown id falls back to an empty object, so _id is undefined and so is the result. Callers
  // can drop such lines with flatMap and ?? [].
  const { _id, name, lastname, photo, wohnort, zorv } = members.get(id) ?? {};
  return _id ? { _id, name, lastname, photo, wohnort, zorv } : undefined;
}

/** Only the association itself changes these. */
const fixed = ['_id', 'firebaseID', 'email', 'password', 'isGuest', 'kreise', 'kreiseAdmin', 'contact_list', 'sent_contact_request', 'unverifiedFields'];

/** Of the positions but the current one. */
const withIds = (beruf: UserProfile['beruf']) =>
  Array.isArray(beruf) ? beruf.map((position, place) => (place === 0 ? position : { _id: newId(), ...position })) : beruf;

/** A new address counts once the link in the mail was opened. */
function askToConfirm({ data, me, origin }: OwnCall, email: string) {
  // Keying the pending entries by field name makes it easy to leave out the one for email, so at
  // most one new address is pending.
  const { email: _current, ...fields } = Object.fromEntries((me.unverifiedFields ?? []).map((each) => [each.field, each]));
  // Entering the same pending address again reuses its entry and with it the shown and hidden
  // marks; a different address starts with both false.
  const known = me.unverifiedFields?.find(({ field, newValue }) => field === 'email' && newValue === email);
  me.unverifiedFields = [...Object.values(fields), known ?? { field: 'email', newValue: email, shown: false, hidden: false }];
  data.mails.add({
    to: email,
    subject: 'Neue E-Mail-Adresse bestätigen',
    text: 'Bitte bestätige deine neue Adresse.',
    link: `${origin}/api/v2/profile/confirm/${me._id}/${encodeURIComponent(email)}`,
  });
}

function save(call: OwnCall, fields: Partial<UserProfile>) {
  const { me, data } = call;
  // Names in fixed are skipped without an error. As email is among them, it gets no further than
  // the confirmation below.
  const changes = Object.entries(fields).filter(([name]) => !fixed.includes(name));
  // beruf is rewritten on every save, from the request if the key is there and otherwise from the
  // stored value, so later positions without an id get one. An _id already present wins, because
  // the position is spread after the new one.
  Object.assign(me, Object.fromEntries(changes), { beruf: withIds('beruf' in fields ? fields.beruf : me.beruf), askForBirthday: false });
  // Must run before the record is built, so that the answer already contains the pending address.
  if (fields.email && fields.email !== me.email) askToConfirm(call, fields.email);
  return ownRecord(data, me);
}

/**
 * Replaces the matching entry with a marked copy. A name that matches nothing changes nothing and
 * still answers OK.
 */
const markUnverified = (me: Member, name: string, mark: { shown: true } | { hidden: true }) => {
  me.unverifiedFields = me.unverifiedFields?.map((each) => (each.field === name ? { ...each, ...mark } : each));
  return 'OK';
};

export const memberRoutes = [
  get('/v2/profile/me', ({ data, me }) => ownRecord(data, me)),
  get('/v2/userprofile/:userId', ({ data, me, params }) => {
    const record = othersRecord(data, data.members.find(params.userId));
    if (!me.isGuest || params.userId === me._id) return record;
    // Guests write to members, and see no more of them than that takes.
    const { _id, firebaseID, name, lastname, photo, zorv } = record;
    return { _id, firebaseID, name, lastname, photo, zorv };
  }),
  post('/v2/profileByuid', ({ data, sent }) => {
    // Object.values reads a plain array as well as an object with numbered keys.
    const ids = Object.values(sent<string[]>());
    return data.members.where(({ firebaseID }) => ids.includes(firebaseID)).map((member) => othersRecord(data, member));
  }),
  post('/v4/profile', (call) => {
    // The email is split off and not passed to save, so this route starts no address change; the
    // basic route does.
    const { email, ...fields } = call.sent<UserProfile>();
    // Runs before save because it may refuse the request, and then no other field has been
    // changed. A missing zorv counts as an empty list, which is refused for a member who has a
    // stored membership.
    const { zorv, refused } = saveMemberships(call.data, call.me, fields.zorv ?? []);
    return envelope({ Data: save(call, { ...fields, zorv }), Status: 'Dein Profil wurde gespeichert.', InvalidZorvel: refused });
  }),
  patch('/v2/profile/basic', (call) => {
    // The link arrives under one flat, dotted key. It is merged into the stored attachments, so
    // the others survive, and undefined means that it was not sent.
    const { 'attachments.link': link, ...fields } = call.sent<UserProfile & { 'attachments.link': string }>();
    return save(call, link === undefined ? fields : { ...fields, attachments: { ...call.me.attachments, link } });
  }),
  open.get('/v2/profile/confirm/:userId/:email', ({ data, params }) => {
    const member = data.members.find(params.userId);
    // The link counts just while exactly this address is pending. Asking for another address, or
    // confirming this one, makes it expire.
    if (!member.unverifiedFields?.some(({ field, newValue }) => field === 'email' && newValue === params.email)) return refuse(400, 'Dieser Link ist abgelaufen.');
    member.email = params.email;
    member.unverifiedFields = member.unverifiedFields.filter(({ field }) => field !== 'email');
    return envelope({ Status: 'Deine neue Adresse ist bestätigt.' });
  }),
  patch('/v4/profile/password', ({ me, sent }) => {
    const { currentPassword, newPassword } = sent<{ currentPassword: string; newPassword: string }>();
    if (currentPassword !== me.password) return refuse(400, 'Das aktuelle Passwort stimmt nicht.');
    if (!newPassword) return refuse(400, 'Das neue Passwort fehlt.');
    me.password = newPassword;
    return envelope({ Status: 'Dein Passwort wurde geändert.' });
  }),
  post('/v4/profile/mailNotifications', ({ me, sent }) => {
    me.mailingNotifyOptions = { ...me.mailingNotifyOptions, ...sent<NonNullable<UserProfile['mailingNotifyOptions']>>() };
    return me.mailingNotifyOptions;
  }),
  post('/v2/profile/avatar', ({ data, me, sent }) => {
    const { fullphoto = '', photo = '' } = sent<{ fullphoto: string; photo: string }>();
    // Both sizes share this name and differ in their folder. The member stores the bare name, and
    // readers such as the map put the folder in front.
    const fileName = `${me._id}-${Date.now()}`;
    keepPicture(data, `avatars/full/${fileName}`, fullphoto);
    keepPicture(data, `avatars/${fileName}`, photo);
    me.photo = fileName;
    return fileName;
  }),
  put('/v2/profile/hide-confirmation/:field', ({ me, params }) => markUnverified(me, params.field, { hidden: true })),
  put('/v2/profile/shown-confirmation/:field', ({ me, params }) => markUnverified(me, params.field, { shown: true })),
];

import type { UserProfile } from '../../src/api/UserProfile';
import type { Association } from '../data/association';
import type { Member } from '../data/members';
import { envelope, refuse } from '../server/answers';
import { get, patch, post, put, type Call } from '../server/router';
import { contactsOf } from './contacts';
import { keepPicture } from './uploads';

type OwnCall = Pick<Call<string, Member>, 'data' | 'me'>;

/** All that a member sees of the own record. */
export function ownRecord(data: Association, member: Member): UserProfile {
  const { active, passwordLink, ...record } = member;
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
  const {
    password, kreiseAdmin, sent_contact_request, acknowledgeAgb, askForBirthday, birthday, cookie, kreiseSettings,
    mailingNotifyOptions, muteList, privacy, subjectSuggestion, unsubscribe_magazine, unverifiedFields, ...open
  } = ownRecord(data, member);
  return { ...open, birthday: member.showBirthday ? birthday : undefined };
}

/** A member in one line of a list. */
export function lineOf({ members }: Association, id: string) {
  const { _id, name, lastname, photo, wohnort, zorv } = members.get(id) ?? {};
  return _id ? { _id, name, lastname, photo, wohnort, zorv } : undefined;
}

/** Only the association itself changes these. */
const fixed = ['_id', 'firebaseID', 'email', 'password', 'isGuest', 'kreise', 'kreiseAdmin', 'contact_list', 'sent_contact_request', 'unverifiedFields'];

function save({ data, me }: OwnCall, fields: Partial<UserProfile>) {
  const changes = Object.entries(fields).filter(([name]) => !fixed.includes(name));
  Object.assign(me, Object.fromEntries(changes));
  if (fields.email && fields.email !== me.email) {
    const others = me.unverifiedFields?.filter(({ field }) => field !== 'email') ?? [];
    me.unverifiedFields = [...others, { field: 'email', newValue: fields.email }];
    data.mails.add({ to: fields.email, subject: 'Neue E-Mail-Adresse bestätigen', text: 'Bitte bestätige deine neue Adresse.' });
  }
  return ownRecord(data, me);
}

const markUnverified = (me: Member, name: string, mark: { shown: true } | { hidden: true }) => {
  me.unverifiedFields = me.unverifiedFields?.map((each) => (each.field === name ? { ...each, ...mark } : each));
  return 'OK';
};

export const memberRoutes = [
  get('/v2/profile/me', ({ data, me }) => ownRecord(data, me)),
  get('/v2/userprofile/:userId', ({ data, me, params }) => {
    if (me.isGuest && params.userId !== me._id) return refuse(403, 'Profile sind nur für Mitglieder einsehbar.');
    return othersRecord(data, data.members.find(params.userId));
  }),
  post('/v2/profileByuid', ({ data, sent }) => {
    const ids = Object.values(sent<string[]>());
    return data.members.where(({ firebaseID }) => ids.includes(firebaseID)).map((member) => othersRecord(data, member));
  }),
  post('/v4/profile', ({ data, me, sent }) => {
    const { zorv = [], ...fields } = sent<UserProfile>();
    const refused = zorv.filter(({ _id, logincode }) => logincode && logincode !== data.zorvel.get(_id)?.logincode);
    return envelope({
      Data: save({ data, me }, { ...fields, zorv: zorv.filter((unit) => !refused.includes(unit)) }),
      Status: 'Dein Profil wurde gespeichert.',
      InvalidZorvel: refused.map(({ zorvelname = '' }) => zorvelname),
    });
  }),
  patch('/v2/profile/basic', ({ data, me, sent }) => save({ data, me }, sent<UserProfile>())),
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
    const fileName = `${me._id}-${Date.now()}`;
    keepPicture(data, `avatars/full/${fileName}`, fullphoto);
    keepPicture(data, `avatars/${fileName}`, photo);
    me.photo = fileName;
    return fileName;
  }),
  put('/v2/profile/hide-confirmation/:field', ({ me, params }) => markUnverified(me, params.field, { hidden: true })),
  put('/v2/profile/shown-confirmation/:field', ({ me, params }) => markUnverified(me, params.field, { shown: true })),
];

/*
 * Handles registration, login, password resets and the removal of an account. Both registration
 * routes go through register, which checks the data, stores the member and enters them into
 * circles. The member's active flag decides whether login lets them in. A reset takes two calls:
 * the first stores a link on the member and mails it, the second finds the member by that link.
 */
import type { SignUpData } from '../../src/api/account';
import type { Association } from '../data/association';
import { newId } from '../data/chance';
import { now } from '../data/time';
import { membership } from '../data/zorvel';
import { envelope, refuse } from '../server/answers';
import { get, open, remove } from '../server/router';
import { startSession } from '../server/session';
import { customToken } from '../server/signIn';
import { ownRecord } from './members';

/** Says the same of known and unknown addresses. The app knows the sentence and translates it. */
const linkSent = 'Falls uns diese Mailadresse bekannt ist, wurde ein Link an sie geschickt. Bitte auch den SPAM-Ordner prüfen.';

const byEmail = ({ members }: Association, email = '') =>
  members.all.find((member) => member.email.toLowerCase() === email.trim().toLowerCase());

/**
 * The code, the repeated address and memberId are split off here so that they don't end up in the
 * stored member through the spread of person.
 */
function register(data: Association, { zorv = [], invitationCode: _code, emailRepeat, memberId, ...person }: Partial<SignUpData>, active: boolean) {
  if (!person.email || !person.password) return refuse(400, 'Es fehlen Angaben.');
  if (byEmail(data, person.email)) return refuse(400, 'Diese E-Mail-Adresse ist bereits registriert.');
  // Someone who registers as active gets units marked verified 1, anyone else 0.
  const units = zorv.map((unit) => membership(unit, { verified: active ? 1 : 0 }));
  const member = data.members.add({ ...person, zorv: units, active, acknowledgeAgb: now() });
  // Circles that can't be left take in each new member, but no guests.
  const forEveryone = data.kreise.where(({ allowUnsubscribe }) => !allowUnsubscribe && !member.isGuest);
  for (const kreis of forEveryone) kreis.members.push(member._id);
  return member;
}

export const accountRoutes = [
  open.post('/login', ({ data, sent }) => {
    const { email, password } = sent<{ email: string; password: string }>();
    const member = byEmail(data, email);
    // An unknown address and a wrong password get the same sentence, so the answer doesn't tell
    // which of them was wrong.
    if (!member || member.password !== password) return refuse(400, 'E-Mail-Adresse oder Passwort stimmen nicht.');
    // Checked after the password, so only someone who knows it learns that the registration is
    // pending.
    if (!member.active) return refuse(400, 'Deine Registrierung wird noch geprüft. Wir schreiben dir, sobald es losgeht.');
    return envelope({ Token: startSession(member), Data: ownRecord(data, member) });
  }),
  open.get('/check-email', ({ data, query }) => ({ user: Boolean(byEmail(data, query.email)) })),
  /** A unit invites with its code. Who comes without one waits for the office, guests don't. */
  open.post('/v2/register', ({ data, sent }) => {
    const person = sent<SignUpData>();
    // The input is trimmed and upper-cased but the stored code is not: " ab12 " finds "AB12",
    // while a stored "ab12" would never match.
    const unit = data.zorvel.all.find(({ logincode }) => logincode === person.invitationCode?.trim().toUpperCase());
    if (!unit) return refuse(400, 'Diesen Einladungscode kennen wir nicht.');
    const member = register(data, { ...person, zorv: [unit] }, true);
    return envelope({ Token: startSession(member), Data: member._id });
  }),
  open.post('/register', ({ data, sent }) => {
    const person = sent<SignUpData>();
    return register(data, person, Boolean(person.isGuest && data.settings.activate_guests_automatically))._id;
  }),
  open.post('/v4/forgotpass', ({ data, sent, origin }) => {
    const member = byEmail(data, sent<{ email: string }>().email);
    if (member) {
      // A new request overwrites the previous link, which stops working from then on.
      member.passwordLink = newId();
      const link = `${origin}/change-password/${member.passwordLink}?email=${encodeURIComponent(member.email)}`;
      data.mails.add({ to: member.email, subject: 'Neues Passwort', text: 'Über diesen Link vergibst du ein neues Passwort.', link });
    }
    return envelope({ Status: linkSent });
  }),
  open.post('/v4/checkpasstoken/:token', ({ data, params, sent }) => {
    const member = data.members.all.find(({ passwordLink }) => passwordLink === params.token);
    const { newPassword } = sent<{ newPassword: string }>();
    if (!member || !newPassword) return refuse(400, 'Dieser Link ist abgelaufen.');
    // Clearing the link makes it usable once.
    Object.assign(member, { password: newPassword, passwordLink: undefined });
    return envelope({ Status: 'Dein neues Passwort ist gespeichert.' });
  }),
  get('/v2/customtoken', ({ me }) => customToken(me)),
  remove('/v2/profile', ({ data, me }) => {
    data.members.remove(me._id);
    // The id is also taken out of the circles' lists, which would otherwise keep pointing to a
    // removed member.
    for (const kreis of data.kreise.all) {
      kreis.members = kreis.members.filter((id) => id !== me._id);
      kreis.admins = kreis.admins.filter((id) => id !== me._id);
    }
    return envelope({ Status: 'Dein Konto wurde gelöscht.' });
  }),
];

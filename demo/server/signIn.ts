import type { Association } from '../data/association';
import type { Member } from '../data/members';
import { json, type Answer } from './answers';
import type { Incoming } from './incoming';
import { issueToken, tokenOwner } from './tokens';

const anHour = 60 * 60;
const aYear = 365 * 24 * anHour;

/** What the app hands to the realtime database's sign-in in place of a password. */
export const customToken = ({ firebaseID }: Member) => issueToken('custom', firebaseID, anHour);

const identity = ({ firebaseID, email }: Member) =>
  issueToken('identity', firebaseID, anHour, { sub: firebaseID, user_id: firebaseID, email, firebase: { identities: {} } });

const renewal = ({ firebaseID }: Member) => issueToken('renewal', firebaseID, aYear);

interface Sent {
  email: string;
  password: string;
  token: string;
  idToken: string;
  refresh_token: string;
}

type Act = (sent: Partial<Sent>, data: Association) => unknown;

class Refused extends Error {}

const known = (member: Member | undefined, reason: string) => {
  if (!member) throw new Refused(reason);
  return member;
};

const byRealtimeId = ({ members }: Association, id: string | undefined) =>
  members.all.find(({ firebaseID }) => firebaseID === id);

const signedIn = (member: Member) => ({
  idToken: identity(member),
  refreshToken: renewal(member),
  expiresIn: String(anHour),
  localId: member.firebaseID,
  email: member.email,
});

const acts: Record<string, Act> = {
  'accounts:signInWithPassword': ({ email, password }, { members }) => {
    const member = members.all.find((each) => each.email.toLowerCase() === email?.toLowerCase() && each.password === password);
    return signedIn(known(member, 'INVALID_LOGIN_CREDENTIALS'));
  },
  'accounts:signInWithCustomToken': ({ token }, data) =>
    signedIn(known(byRealtimeId(data, tokenOwner('custom', token)), 'INVALID_CUSTOM_TOKEN')),
  'accounts:lookup': ({ idToken }, data) => {
    const { firebaseID, email } = known(byRealtimeId(data, tokenOwner('identity', idToken)), 'INVALID_ID_TOKEN');
    return { users: [{ localId: firebaseID, email }] };
  },
  token: ({ refresh_token }, data) => {
    const member = known(byRealtimeId(data, tokenOwner('renewal', refresh_token)), 'INVALID_REFRESH_TOKEN');
    const { idToken, refreshToken, expiresIn, localId } = signedIn(member);
    return { id_token: idToken, access_token: idToken, refresh_token: refreshToken, expires_in: expiresIn, user_id: localId };
  },
};

/** The sign-in that belongs to the realtime database. */
export function answerSignIn({ parts, body }: Incoming, data: Association): Answer {
  try {
    const act = acts[parts.at(-1) ?? ''];
    if (!act) throw new Refused('OPERATION_NOT_ALLOWED');
    return json(200, act((body ?? {}) as Partial<Sent>, data));
  } catch (error) {
    if (!(error instanceof Refused)) throw error;
    return json(400, { error: { code: 400, message: error.message } });
  }
}

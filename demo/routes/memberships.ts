/*
 * Decides which memberships a member ends up with after sending an edited list. Entries that match
 * a stored one keep their stored standing, and others go through joined, which admits, refuses or
 * leaves them unverified. The result is returned and not written, so the caller has to store it.
 */
import type { ZorvMembership } from '../../src/api/UserProfile';
import type { Association } from '../data/association';
import { newId } from '../data/chance';
import type { Member } from '../data/members';
import { refuse } from '../server/answers';

/**
 * The typed code may have spaces around it and any case, so " ab1 " matches "AB1"; the stored code
 * has to be in capitals.
 */
const isCode = (typed: string, code: string) => typed.trim().toUpperCase() === code;

/** Only the association says who belongs to a unit and who may leave it. */
function joined({ zorvel, settings }: Association, sent: ZorvMembership): ZorvMembership | undefined {
  // verified and allowUnsubscribe are pulled out of what was sent, so that each branch sets them
  // itself.
  const { type, logincode, createRequest, verified, allowUnsubscribe, ...entry } = sent;
  const unit = zorvel.all.find(({ zorvelname }) => zorvelname === entry.zorvelname);
  // An unknown unit and a wrong code both give undefined, which the caller reports as refused.
  if (logincode) return unit && isCode(logincode, unit.logincode) ? { ...entry, _id: unit._id, verified: 1, allowUnsubscribe: true } : undefined;
  if (type === 'create') {
    if (!settings.users_can_create_new_zorvel) return refuse(403, 'Neue Gruppen legt die Geschäftsstelle an.');
    const { _id } = unit ?? zorvel.add({ zorvelname: entry.zorvelname });
    return { ...entry, _id, verified: 1, allowUnsubscribe: true };
  }
  if (type === 'requestNew' && !settings.users_can_request_new_zorvel) return refuse(403, 'Neue Gruppen legt die Geschäftsstelle an.');
  // A name without a unit gets an id of its own and stays at verified 0.
  return { ...entry, _id: unit?._id ?? newId(), verified: 0, allowUnsubscribe: true };
}

/** The memberships as they are stored, and the names of the units whose login code was wrong. */
export function saveMemberships(data: Association, me: Member, sent: ZorvMembership[]) {
  const stored = me.zorv ?? [];
  // The first stored membership, and any that may not be left, must be among those sent. With A
  // and a leavable B stored, sending [A] drops B, while sending [B] is refused.
  const staying = stored.find(({ _id, allowUnsubscribe }, place) => (place === 0 || !allowUnsubscribe) && sent.every((entry) => entry._id !== _id));
  if (staying) return refuse(400, `Die Mitgliedschaft in „${staying.zorvelname}“ beendet nur die Geschäftsstelle.`);
  const results = sent.map((entry) => {
    // Id and name must both match. An entry with a known id but a changed name is treated as a new
    // one.
    const known = stored.find(({ _id, zorvelname }) => _id === entry._id && zorvelname === entry.zorvelname);
    const { verified, allowUnsubscribe } = known ?? {};
    return { entry, result: known ? { ...entry, verified, allowUnsubscribe } : joined(data, entry) };
  });
  return {
    zorv: results.flatMap(({ result }) => result ?? []),
    refused: results.flatMap(({ entry, result }) => (result ? [] : entry.zorvelname ?? '')),
  };
}

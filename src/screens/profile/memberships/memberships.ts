import type { UserProfile, ZorvMembership } from '@/api/UserProfile';
import type { ZorvelToEnter } from '@/api/zorvel';

export interface EditedMembership extends ZorvMembership {
  charge: string[];
}

/** Older records hold one text. */
const listOf = (charge: ZorvMembership['charge']) => (typeof charge === 'string' ? [charge] : charge ?? []);

export const readMemberships = (user: UserProfile | null): EditedMembership[] =>
  (user?.zorv ?? []).map((entry) => ({ ...entry, charge: listOf(entry.charge) }));

/** A stored membership that the unit hasn't confirmed yet. */
export const isLocked = ({ verified, createRequest }: ZorvMembership) => !verified && !createRequest;

export function newMembership(list: readonly ZorvMembership[], type: ZorvMembership['type']): EditedMembership {
  let number = list.length + 1;
  while (list.some(({ _id }) => _id === String(number))) number += 1;
  return { _id: String(number), zorvelname: '', charge: [], status: '', rezeptionsdatum: '', logincode: '', type, createRequest: true };
}

/** The entries whose name stands in the list before. */
export function repeatedNames(list: readonly ZorvMembership[]) {
  const names = list.map(({ zorvelname = '' }) => zorvelname).filter((name) => name.trim());
  return names.filter((name, place) => names.indexOf(name) < place);
}

/**
 * With a login code the server finds the unit itself. A stored membership may still have one, such as an old code of the unit, or one that was
 * typed while it was asked for without: it goes out as it stands, or a wrong code would end it.
 */
export const membershipsToSend = (list: readonly EditedMembership[]) =>
  list.map(({ _id, ...entry }) => {
    const { zorvelname, charge, status, rezeptionsdatum, logincode, type, createRequest, verified } = entry;
    return logincode && createRequest && !verified ? { zorvelname, charge, status, rezeptionsdatum, logincode, type } : { _id, ...entry };
  });

/**
 * The stored memberships, and below them the sent ones whose login code was refused. The refused ones get new ids:
 * otherwise the list could equal the one that was sent, and count as saved.
 */
export function withRefused(sent: readonly EditedMembership[], stored: readonly EditedMembership[]) {
  const refused = sent.filter(({ logincode, zorvelname }) => logincode && !stored.some((entry) => entry.zorvelname === zorvelname?.trim()));
  return refused.reduce<EditedMembership[]>((list, entry) => [...list, { ...entry, _id: newMembership([...sent, ...list], entry.type)._id }], [...stored]);
}

export const offeredFunctions = (units: readonly ZorvelToEnter[], name: string) =>
  (units.find(({ zorvelname }) => zorvelname === name)?.functionSet?.[0]?.functions ?? [])
    .map((entry) => (typeof entry === 'string' ? entry : entry.name ?? ''))
    .filter(Boolean);

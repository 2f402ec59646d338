import type { UserProfile } from '@/api/UserProfile';
import type { ZorvelRecord } from '@/api/zorvel';

/** What a member may change of a unit. The server decides; nothing else is offered. */
export function rightsIn(unit: ZorvelRecord, member: UserProfile | null) {
  const isAdmin = unit.admins?.some(({ user }) => user && user._id === member?._id) ?? false;
  const belongs = member?.zorv?.some(({ _id, verified }) => _id === unit._id && verified !== 0) ?? false;
  const photos = isAdmin || (belongs && unit.allowMembersChangePhoto === true);
  const description = isAdmin || (belongs && unit.allowMembersEditDescription === true);
  const email = isAdmin || (belongs && unit.allowMembersChangeMailAddress === true);
  return { photos, description, email, all: isAdmin, any: photos || description || email };
}

import type { UserProfile } from '@/api/UserProfile';
import type { ZorvelRecord } from '@/api/zorvel';

/** What a member may change of a unit. The server decides; nothing else is offered. */
export function rightsIn(unit: ZorvelRecord, member: UserProfile | null) {
  const isAdmin = unit.admins?.some(({ user }) => user && user._id === member?._id) ?? false;
  const belongs = member?.zorv?.some(({ _id, verified }) => _id === unit._id && verified !== 0) ?? false;
  const mayChange = (isLeftToMembers = false) => isAdmin || (belongs && isLeftToMembers);
  const photos = mayChange(unit.allowMembersChangePhoto);
  const description = mayChange(unit.allowMembersEditDescription);
  const email = mayChange(unit.allowMembersChangeMailAddress);
  return { photos, description, email, all: isAdmin, any: photos || description || email };
}

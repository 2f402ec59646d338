import type { FoundMember } from '@/api/search';
import { ContactRequestButton } from '@/ui/people/ContactRequestButton';
import { fullName } from '@/ui/people/fullName';
import { MemberRow } from '@/ui/people/MemberRow';
import { useMemberPage } from '@/ui/people/useMemberPage';
import { infoLines } from './infoLines';

/** A member that was found. What stands below the name depends on what was searched for. */
export function UserItem({ user, currentRoute }: { user: FoundMember; currentRoute: string }) {
  const openPage = useMemberPage(user._id);
  return (
    <MemberRow
      name={user.name || fullName(user)}
      photo={user.photo}
      status={user.status}
      lines={infoLines(user, currentRoute)}
      onPress={openPage}
      rightBlock={<ContactRequestButton member={user} />}
    />
  );
}

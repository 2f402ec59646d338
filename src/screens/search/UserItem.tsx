/*
 * Draws a found member as a list row. A press opens the member's page, and the right side holds
 * the contact request button. The name falls back to fullName when the record's own name is empty
 * or absent.
 */
import type { FoundMember } from '@/api/search';
import { ContactRequestButton } from '@/ui/people/ContactRequestButton';
import { fullName } from '@/ui/people/fullName';
import { useMemberPage } from '@/ui/people/useMemberPage';
import { UserListItem } from '@/ui/people/UserListItem';
import { infoLines } from './infoLines';

/** A found member. The lines below the name depend on the search. */
export function UserItem({ user, currentRoute }: { user: FoundMember; currentRoute: string }) {
  const openPage = useMemberPage(user._id);
  return (
    <UserListItem
      name={user.name || fullName(user)}
      photo={user.photo}
      status={user.status}
      lines={infoLines(user, currentRoute)}
      onPress={openPage}
      rightBlock={<ContactRequestButton member={user} />}
    />
  );
}

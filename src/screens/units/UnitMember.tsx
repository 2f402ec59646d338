/*
 * Shows a member as a row in a unit's page, with the functions held there and wohnort below the
 * name.
 */
import type { ReactNode } from 'react';
import type { FoundMember } from '@/api/search';
import type { UserProfile } from '@/api/UserProfile';
import { fullName } from '@/ui/people/fullName';
import { functionsOf } from '@/ui/people/functionsOf';
import { useMemberPage } from '@/ui/people/useMemberPage';
import { UserListItem } from '@/ui/people/UserListItem';

interface Props {
  member: FoundMember | UserProfile;
  /** Functions in this unit. */
  charge?: string[] | string;
  /**
   * ZorvScreen puts its remove button here while the unit is edited.
   */
  rightBlock?: ReactNode;
}

/**
 * Calling the hook among the props is allowed, as it runs on each render without a condition.
 */
export const UnitMember = ({ member, charge, rightBlock }: Props) => (
  <UserListItem
    oneLine
    name={fullName(member)}
    photo={member.photo}
    lines={[functionsOf(charge), member.wohnort]}
    onPress={useMemberPage(member._id)}
    rightBlock={rightBlock}
  />
);

import { View } from 'react-native';
import type { EventRecord } from '@/api/EventRecord';
import { navigationService } from '@/navigation/navigationService';
import { useCustomNavigation } from '@/ui/frame/useCustomNavigation';
import { fullName } from '@/ui/people/fullName';
import { UserListItem } from '@/ui/people/UserListItem';

type Organizer = NonNullable<EventRecord['organizers']>[number];

/** An organiser. Who belongs to no unit of the association is left out. */
export function MemberItem({ organizer }: { organizer: Organizer }) {
  const { customNavigate, canNavigate } = useCustomNavigation();
  const { _id: userId, photo, status, wohnort, zorv } = organizer;
  if (zorv?.length === 0) return null;
  const open = () => customNavigate('Details', { screen: 'Details', params: { userId, receiver: organizer, backRoute: navigationService.here() } });
  return (
    <View className="rounded-tile border border-surface bg-background-primary">
      <UserListItem name={fullName(organizer)} photo={photo} status={status} lines={[wohnort, zorv?.[0]?.zorvelname]} onPress={canNavigate('Details') ? open : undefined} />
    </View>
  );
}

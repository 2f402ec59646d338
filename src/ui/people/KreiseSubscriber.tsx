import type { UserProfile } from '@/api/UserProfile';
import type { RouteName } from '@/navigation/Routes';
import { fullName } from './fullName';
import { MemberRow } from './MemberRow';
import { openMemberPage } from './openMemberPage';

interface Props {
  subscriber: Pick<UserProfile, '_id' | 'name' | 'lastname' | 'wohnort' | 'photo' | 'zorv'> & { firstname?: string };
  /** Closes the dialog that the row stands in. */
  onCloseModal?: () => void;
  /** Where the profile's back arrow leads. */
  route?: RouteName;
}

/** A member of a circle. A tap opens the profile. */
export function KreiseSubscriber({ subscriber, onCloseModal, route = 'KreiseStack' }: Props) {
  const { _id, wohnort, photo, zorv } = subscriber;
  const { status, zorvelname } = zorv?.[0] ?? {};
  const openProfile = () => {
    onCloseModal?.();
    openMemberPage(_id, route);
  };
  return <MemberRow name={fullName(subscriber)} photo={photo} status={status} lines={[wohnort, zorvelname]} onPress={openProfile} />;
}

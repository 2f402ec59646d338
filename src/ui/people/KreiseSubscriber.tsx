import type { ReactNode } from 'react';
import type { UserProfile } from '@/api/UserProfile';
import type { BackRoute } from '@/navigation/Routes';
import { fullName } from './fullName';
import { useMemberPage } from './useMemberPage';
import { UserListItem } from './UserListItem';

interface Props {
  subscriber: Pick<UserProfile, '_id' | 'name' | 'lastname' | 'wohnort' | 'photo' | 'zorv'> & { firstname?: string };
  onCloseModal?: () => void;
  route?: BackRoute;
  rightBlock?: ReactNode;
}

export function KreiseSubscriber({ subscriber, onCloseModal, route, rightBlock }: Props) {
  const { _id, wohnort, photo, zorv } = subscriber;
  const { status, zorvelname } = zorv?.[0] ?? {};
  const openPage = useMemberPage(_id, route);
  const openProfile = () => {
    onCloseModal?.();
    openPage?.();
  };
  return <UserListItem name={fullName(subscriber)} photo={photo} status={status} lines={[wohnort, zorvelname]} onPress={openPage && openProfile} rightBlock={rightBlock} />;
}

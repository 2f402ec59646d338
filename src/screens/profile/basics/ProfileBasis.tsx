import { useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { TabPage } from '../TabPage';
import { EditProfile } from './EditProfile';

export function ProfileBasis() {
  const user = useAppSelector(selectUser);
  return <TabPage>{user && <EditProfile user={user} />}</TabPage>;
}

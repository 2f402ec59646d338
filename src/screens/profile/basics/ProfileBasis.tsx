import { useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { ProfilePicture } from '../avatar/ProfilePicture';
import { ProfileScale } from '../ProfileScale';
import { TabPage } from '../TabPage';
import { EditProfile } from './EditProfile';

export function ProfileBasis() {
  const user = useAppSelector(selectUser);
  return (
    <TabPage withScale={false}>
      {user?.name && <ProfilePicture user={user} />}
      <ProfileScale />
      {user && <EditProfile user={user} />}
    </TabPage>
  );
}

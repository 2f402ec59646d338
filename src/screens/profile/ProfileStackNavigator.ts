import { stackOf } from '@/ui/frame/stackOf';
import { ProfileTabNavigatorView } from './ProfileTabNavigatorView';

export const ProfileStackNavigator = stackOf<'Profile'>({
  ProfileTabs: { screen: ProfileTabNavigatorView, title: ({ drawer }) => drawer.profile },
});

import { lazyScreen } from '@/ui/frame/lazyScreen';
import { stackOf } from '@/ui/frame/stackOf';
import { ProfileTabNavigatorView } from './ProfileTabNavigatorView';

export const ProfileStackNavigator = stackOf<'Profile'>({
  ProfileTabs: { screen: ProfileTabNavigatorView, title: ({ drawer }) => drawer.profile },
  UpdatePassword: {
    screen: lazyScreen(async () => (await import('./password/ChangePasswordModal')).ChangePasswordModal),
    title: ({ screenTitles }) => screenTitles.changePasswordTitle,
    hasArrow: true,
  },
});

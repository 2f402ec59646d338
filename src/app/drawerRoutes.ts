import type { RouteName } from '@/navigation/Routes';
import { NewsScreen } from '@/screens/feed/NewsScreen';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import type { ScreenEntry } from '@/ui/frame/ScreenFrame';

export interface DrawerRoute extends ScreenEntry {
  /** Created together with the drawer, not with the first visit. */
  atOnce?: boolean;
}

export type DrawerRoutes = Readonly<Partial<Record<RouteName, DrawerRoute>>>;

/** The screens of the signed-in app, in their order. The first one is shown first and comes with the drawer. */
export const drawerRoutes: DrawerRoutes = {
  Posts: { screen: NewsScreen, title: ({ screenTitles }) => screenTitles.postsTitle },
  ContactsScreen: {
    screen: lazyScreen(async () => (await import('@/screens/chat/ContactsScreen')).ContactsScreen),
    title: ({ screenTitles }) => screenTitles.contactsTitle,
    membersOnly: true,
  },
  ChangePasswordScreen: { screen: lazyScreen(async () => (await import('@/screens/account/ChangePasswordScreen')).ChangePasswordScreen) },
  AppInfoScreen: {
    screen: lazyScreen(async () => (await import('@/screens/account/AppInfoScreen')).AppInfoScreen),
    title: ({ screenTitles }) => screenTitles.appInfoTitle,
  },
  ServerIsDown: { screen: lazyScreen(async () => (await import('@/screens/account/ServerIsDown')).ServerIsDown) },
};

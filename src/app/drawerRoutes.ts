import type { ComponentType } from 'react';
import type { RouteName } from '@/navigation/Routes';
import { NewsScreen } from '@/screens/feed/NewsScreen';
import { lazyScreen } from '@/ui/frame/lazyScreen';

export interface DrawerRoute {
  name: RouteName;
  screen: ComponentType;
  /** A guest's drawer doesn't have it. */
  membersOnly?: boolean;
  /** Starts afresh with every visit. */
  fresh?: boolean;
  /** Created together with the drawer, not with the first visit. */
  atOnce?: boolean;
}

/** The screens of the signed-in app, in their order. The first one is shown first and comes with the drawer. */
export const drawerRoutes: DrawerRoute[] = [
  { name: 'Posts', screen: NewsScreen },
  { name: 'ContactsScreen', membersOnly: true, screen: lazyScreen(async () => (await import('@/screens/chat/ContactsScreen')).ContactsScreen) },
  { name: 'ChangePasswordScreen', screen: lazyScreen(async () => (await import('@/screens/account/ChangePasswordScreen')).ChangePasswordScreen) },
  { name: 'AppInfoScreen', screen: lazyScreen(async () => (await import('@/screens/account/AppInfoScreen')).AppInfoScreen) },
  { name: 'ServerIsDown', screen: lazyScreen(async () => (await import('@/screens/account/ServerIsDown')).ServerIsDown) },
];

import type { RouteName } from '@/navigation/Routes';
import { KreisePostsStackNavigator, KreiseStackNavigator } from '@/screens/circles/stacks';
import { DialogPanel } from '@/screens/chat/DialogPanel';
import { DialogsStackNavigator } from '@/screens/chat/DialogsStackNavigator';
import { CalendarStackNavigator } from '@/screens/events/CalendarStackNavigator';
import { DetailsStackNavigator } from '@/screens/member/DetailsStackNavigator';
import { NewsScreen } from '@/screens/feed/NewsScreen';
import { searchTabs } from '@/screens/search/searchTabs';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import type { ScreenEntry } from '@/ui/frame/ListedScreen';

export interface DrawerRoute extends ScreenEntry {
  /** Created right after the first posts, not with its first visit. */
  atOnce?: boolean;
}

export type DrawerRoutes = Readonly<Partial<Record<RouteName, DrawerRoute>>>;

/** In their order. The first one is the start screen, and loads with the drawer. */
export const drawerRoutes: DrawerRoutes = {
  Posts: { title: ({ screenTitles }) => screenTitles.postsTitle, screen: NewsScreen },
  KreiseStack: { membersOnly: true, screen: KreiseStackNavigator },
  KreisePostsStack: { membersOnly: true, screen: KreisePostsStackNavigator },
  Suche: {
    membersOnly: true,
    title: ({ screenTitles }) => screenTitles.searchTitle,
    screen: lazyScreen(async () => (await import('@/screens/search/SearchScreen')).SearchScreen),
    screens: searchTabs,
  },
  Calendar: { atOnce: true, title: ({ screenTitles }) => screenTitles.eventTitle, screen: CalendarStackNavigator },
  MentoringScreen: {
    membersOnly: true,
    title: ({ drawer }) => drawer.mentoring,
    screen: lazyScreen(async () => (await import('@/screens/mentoring/MentoringNavigatorView')).MentoringNavigatorView),
  },
  Details: { membersOnly: true, screen: DetailsStackNavigator },
  Documents: {
    membersOnly: true,
    fresh: true,
    title: ({ drawer }) => drawer.documents,
    screen: lazyScreen(async () => (await import('@/screens/documents/DocumentsScreen')).DocumentsScreen),
  },
  MapScreen: { membersOnly: true, title: ({ drawer }) => drawer.map, screen: lazyScreen(async () => (await import('@/screens/map/MapScreen')).MapScreen) },
  Comments: { membersOnly: true, fresh: true, hasArrow: true, title: ({ post }) => post.comment, screen: lazyScreen(async () => (await import('@/screens/comments/CommentsScreen')).CommentsScreen) },
  Dialogs: { screen: DialogsStackNavigator },
  DialogPanel: { fresh: true, hasArrow: true, backRoute: ['Dialogs', { screen: 'Dialogs' }], title: ({ screenTitles }) => screenTitles.messagesTitle, screen: DialogPanel },
  ContactsScreen: { membersOnly: true, title: ({ screenTitles }) => screenTitles.contactsTitle, screen: lazyScreen(async () => (await import('@/screens/chat/ContactsScreen')).ContactsScreen) },
  Requests: { membersOnly: true, title: ({ screenTitles }) => screenTitles.contactReqTitle, screen: lazyScreen(async () => (await import('@/screens/requests/RequestsScreen')).RequestsScreen) },
  RequestDetails: { membersOnly: true, fresh: true, hasArrow: true, backRoute: 'Requests', title: ({ outRequestScreen }) => outRequestScreen.backButton, screen: lazyScreen(async () => (await import('@/screens/requests/RequestDetails')).RequestDetails) },
  OutRequest: { membersOnly: true, fresh: true, hasArrow: true, title: ({ outRequestScreen }) => outRequestScreen.backButton, screen: lazyScreen(async () => (await import('@/screens/requests/OutRequestScreen')).OutRequestScreen) },
  Profile: { title: ({ drawer }) => drawer.profile, screen: lazyScreen(async () => (await import('@/screens/profile/ProfileStackNavigator')).ProfileStackNavigator) },
  ChangePasswordScreen: { screen: lazyScreen(async () => (await import('@/screens/account/ChangePasswordScreen')).ChangePasswordScreen) },
  AppInfoScreen: { title: ({ screenTitles }) => screenTitles.appInfoTitle, screen: lazyScreen(async () => (await import('@/screens/account/AppInfoScreen')).AppInfoScreen) },
  ServerIsDown: { screen: lazyScreen(async () => (await import('@/screens/account/ServerIsDown')).ServerIsDown) },
};

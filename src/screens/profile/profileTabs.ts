import { config } from '@/platform/config';
import { selectCommonState } from '@/state/common';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import type { TabsOf } from '@/ui/frame/TopTabs';

/** Each tab saves its own part of the record. */
export const profileTabs = {
  ProfileTab: { title: ({ profileTabs: names }) => names.basicTab, screen: lazyScreen(async () => (await import('./basics/ProfileBasis')).ProfileBasis) },
  ClubsTab: {
    title: ({ profileTabs: names }) => names.clubsTab,
    offered: () => config.APP_NAME !== 'marovintel',
    screen: lazyScreen(async () => (await import('./memberships/ProfileZorvel')).ProfileZorvel),
  },
  WorkTab: {
    title: ({ profileTabs: names }) => names.professionTab,
    offered: () => config.WITH_WORK,
    screen: lazyScreen(async () => (await import('./career/ProfileBeruf')).ProfileBeruf),
  },
  StudyTab: {
    title: ({ profileTabs: names }) => names.studyTab,
    offered: () => config.WITH_EDUCATION,
    screen: lazyScreen(async () => (await import('./studies/ProfileStudium')).ProfileStudium),
  },
  InterestsTab: {
    title: ({ profileTabs: names }) => names.miscellaneosTab,
    screen: lazyScreen(async () => (await import('./interests/ProfileSonstigen')).ProfileSonstigen),
  },
  NotificationsTab: {
    title: ({ profileTabs: names }) => names.notificationsTab,
    screen: lazyScreen(async () => (await import('./notifications/ProfileBenachrichtigungen')).ProfileBenachrichtigungen),
  },
  PrivacyTab: {
    title: ({ profileTabs: names }) => names.privacy,
    offered: (state) => !selectCommonState(state).disable_guest_function,
    screen: lazyScreen(async () => (await import('./ProfilePrivacy')).ProfilePrivacy),
  },
} satisfies TabsOf<'Profile', 'ProfileTabs'>;

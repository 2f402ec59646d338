import { getConfig } from '@/platform/config';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import type { TabsOf } from '@/ui/frame/TopTabs';

const { config } = getConfig();

/** The parts of the own record. Each tab saves its own. */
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
  InterestsTab: {
    title: ({ profileTabs: names }) => names.miscellaneosTab,
    screen: lazyScreen(async () => (await import('./interests/ProfileSonstigen')).ProfileSonstigen),
  },
} satisfies TabsOf<'Profile', 'ProfileTabs'>;

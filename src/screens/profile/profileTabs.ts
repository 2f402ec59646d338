import { lazyScreen } from '@/ui/frame/lazyScreen';
import type { TabsOf } from '@/ui/frame/TopTabs';

/** The parts of the own record. Each tab saves its own. */
export const profileTabs = {
  ProfileTab: { title: ({ profileTabs: names }) => names.basicTab, screen: lazyScreen(async () => (await import('./basics/ProfileBasis')).ProfileBasis) },
  InterestsTab: {
    title: ({ profileTabs: names }) => names.miscellaneosTab,
    screen: lazyScreen(async () => (await import('./interests/ProfileSonstigen')).ProfileSonstigen),
  },
} satisfies TabsOf<'Profile', 'ProfileTabs'>;

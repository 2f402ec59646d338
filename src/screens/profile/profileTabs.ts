import { lazyScreen } from '@/ui/frame/lazyScreen';
import type { TabsOf } from '@/ui/frame/TopTabs';

/** The parts of the own record. Each tab saves its own. */
export const profileTabs = {
  InterestsTab: {
    title: ({ profileTabs: names }) => names.miscellaneosTab,
    screen: lazyScreen(async () => (await import('./interests/ProfileSonstigen')).ProfileSonstigen),
  },
} satisfies TabsOf<'Profile', 'ProfileTabs'>;

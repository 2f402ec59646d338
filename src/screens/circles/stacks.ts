import { lazyScreen } from '@/ui/frame/lazyScreen';
import { stackOf } from '@/ui/frame/stackOf';
import { OpenKreis } from './OpenKreis';

export const KreiseStackNavigator = stackOf<'KreiseStack'>({
  Kreise: { title: ({ screenTitles }) => screenTitles.circlesTitle, screen: lazyScreen(async () => (await import('./KreiseList')).KreiseList) },
  CreateKreise: {
    hasArrow: true,
    title: ({ screenTitles }) => screenTitles.createKreiseTitle,
    screen: lazyScreen(async () => (await import('./CreateKreise')).CreateKreise),
  },
});

export const KreisePostsStackNavigator = stackOf<'KreisePostsStack'>({
  KreisePosts: { hasArrow: true, screen: OpenKreis },
  KreiseInfoScreen: { hasArrow: true, fresh: true, screen: lazyScreen(async () => (await import('./KreiseInfoScreen')).KreiseInfoScreen) },
});

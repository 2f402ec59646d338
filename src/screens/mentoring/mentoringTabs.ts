import { mentoringBadge } from '@/state/mentoring/requests';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import { stackOf } from '@/ui/frame/stackOf';
import type { TabsOf } from '@/ui/frame/TopTabs';

const SearchStack = stackOf<'MentoringScreen', 'SearchTab'>({
  MentoringSearchScreen: { screen: lazyScreen(async () => (await import('./search/MentoringSearchScreen')).MentoringSearchScreen) },
  MentoringProfileDetailsScreen: { screen: lazyScreen(async () => (await import('./search/MentoringProfileDetailsScreen')).MentoringProfileDetailsScreen) },
});

const RequestStack = stackOf<'MentoringScreen', 'MentorTab'>({
  MentoringRequestsScreen: { screen: lazyScreen(async () => (await import('./requests/MentoringRequestsScreen')).MentoringRequestsScreen) },
  MentoringRequestDetailsScreen: { screen: lazyScreen(async () => (await import('./requests/MentoringRequestDetailsScreen')).MentoringRequestDetailsScreen) },
});

export const mentoringTabs = {
  InfoTab: {
    title: ({ mentoring }) => mentoring.tabNames.info,
    asWritten: true,
    screen: lazyScreen(async () => (await import('./MentoringInfoScreen')).MentoringInfoScreen),
  },
  NewsTab: {
    title: ({ mentoring }) => mentoring.tabNames.news,
    asWritten: true,
    screen: lazyScreen(async () => (await import('./MentoringPostsScreen')).MentoringPostsScreen),
  },
  ProfileTab: {
    title: ({ mentoring }) => mentoring.tabNames.profile,
    asWritten: true,
    screen: lazyScreen(async () => (await import('./profile/MentoringProfileScreen')).MentoringProfileScreen),
  },
  SearchTab: { title: ({ mentoring }) => mentoring.tabNames.search, asWritten: true, screen: SearchStack },
  MentorTab: {
    title: ({ mentoring }) => mentoring.tabNames.request,
    asWritten: true,
    badge: ({ mentoring }) => mentoringBadge(mentoring.requests),
    screen: RequestStack,
  },
} satisfies TabsOf<'MentoringScreen'>;

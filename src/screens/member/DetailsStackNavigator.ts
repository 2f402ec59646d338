import { lazyScreen } from '@/ui/frame/lazyScreen';
import { stackOf } from '@/ui/frame/stackOf';

/** The page of a member. The search loads it ahead. */
export const MemberPage = lazyScreen(async () => (await import('./ProfileDetails')).ProfileDetails);

export const DetailsStackNavigator = stackOf<'Details'>({
  Details: { hasArrow: true, title: ({ screenTitles }) => screenTitles.profileTitle, screen: MemberPage },
  Report: { hasArrow: true, title: ({ screenTitles }) => screenTitles.reportTitle, screen: lazyScreen(async () => (await import('./UserReportScreen')).UserReportScreen) },
});

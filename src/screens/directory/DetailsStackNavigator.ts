import { lazyScreen } from '@/ui/frame/lazyScreen';
import { stackOf } from '@/ui/frame/stackOf';

export const DetailsStackNavigator = stackOf<'Details'>({
  Details: { hasArrow: true, title: ({ screenTitles }) => screenTitles.profileTitle, screen: lazyScreen(async () => (await import('./ProfileDetails')).ProfileDetails) },
  Report: { hasArrow: true, title: ({ screenTitles }) => screenTitles.reportTitle, screen: lazyScreen(async () => (await import('./UserReportScreen')).UserReportScreen) },
});

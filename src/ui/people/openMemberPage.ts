import { navigationService } from '@/navigation/navigationService';
import type { RouteName } from '@/navigation/Routes';

/** `route` is where the page's back arrow leads. A member who has left has no page. */
export function openMemberPage(userId: string | undefined, route: RouteName) {
  if (userId) navigationService.navigate('Details', { screen: 'Details', params: { userId, route } });
}

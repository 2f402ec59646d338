import { navigationService } from '@/navigation/navigationService';
import type { BackRoute } from '@/navigation/Routes';
import { useCanOpen } from '@/ui/frame/useCanOpen';

/** Opens a member's page, whose back arrow leads here or to `route`. Undefined where this member or guest has no such page. */
export function useMemberPage(userId: string | undefined, route?: BackRoute) {
  const canOpen = useCanOpen();
  if (!userId || !canOpen('Details')) return undefined;
  return () => navigationService.navigate('Details', { screen: 'Details', params: { userId, backRoute: route ?? navigationService.here() } });
}

import { navigationService } from '@/navigation/navigationService';
import type { BackRoute } from '@/navigation/Routes';
import { useCanOpen } from '@/ui/frame/useCanOpen';

/** Opens the page of a member, whose arrow leads back here or to `route`. Undefined where a tap would lead nowhere. */
export function useMemberPage(userId: string | undefined, route?: BackRoute) {
  const canOpen = useCanOpen();
  if (!userId || !canOpen('Details')) return undefined;
  return () => navigationService.navigate('Details', { screen: 'Details', params: { userId, backRoute: route ?? navigationService.here() } });
}

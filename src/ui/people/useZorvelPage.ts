import { navigationService } from '@/navigation/navigationService';
import { useCanOpen } from '@/ui/frame/useCanOpen';

/** Opens a unit's page, whose back arrow leads to all units. Undefined for guests, and in editions without units. */
export function useZorvelPage(id: string | undefined) {
  const canOpen = useCanOpen();
  if (!id || !canOpen('Suche', 'KorporationStack', 'ZorvelScreen')) return undefined;
  return () => navigationService.navigate('Suche', { screen: 'KorporationStack', params: { screen: 'ZorvelScreen', params: { id } } });
}

import { navigationService } from '@/navigation/navigationService';
import { useCanOpen } from '@/ui/frame/useCanOpen';

/** Opens the page of a unit, whose arrow leads to all units. Undefined where a tap would lead nowhere, as in editions without units. */
export function useZorvelPage(id: string | undefined) {
  const canOpen = useCanOpen();
  if (!id || !canOpen('Suche', 'KorporationStack', 'ZorvelScreen')) return undefined;
  return () => navigationService.navigate('Suche', { screen: 'KorporationStack', params: { screen: 'ZorvelScreen', params: { id } } });
}

import type { EventRecord } from '@/api/EventRecord';
import { navigationService } from '@/navigation/navigationService';
import { theme } from '@/platform/config';
import { useSpokenNames } from '@/texts/spokenNames';
import { useCanOpen } from '@/ui/frame/useCanOpen';
import { IconButton } from '@/ui/press/IconButton';

export function EditButton({ event, className }: { event: EventRecord; className?: string }) {
  const spoken = useSpokenNames();
  const canOpen = useCanOpen();
  if (!canOpen('Calendar', 'NewEvent')) return null;
  const edit = () => navigationService.navigate('Calendar', { screen: 'NewEvent', params: { event, backRoute: navigationService.here() } });
  return <IconButton icon="pencil-outline" size={28} color={theme.BUTTON_SECONDARY} label={spoken('edit')} onPress={edit} className={className} />;
}

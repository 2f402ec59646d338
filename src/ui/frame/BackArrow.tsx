import { getConfig } from '@/platform/config';
import { useSpokenNames } from '@/texts/spokenNames';
import { IconButton } from '@/ui/press/IconButton';
import { useWayBack } from './useWayBack';

/** Leads back from a screen inside a tab, which has no header of its own: `beside` the field of a `SearchList`. */
export function BackArrow() {
  const spoken = useSpokenNames();
  const goBack = useWayBack({});
  return <IconButton icon="chevron-left" size={32} color={getConfig().theme.BUTTON_ICON} label={spoken('back')} onPress={goBack} />;
}

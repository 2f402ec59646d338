import { useSpokenNames } from '@/texts/spokenNames';
import { IconButton } from '@/ui/press/IconButton';
import { useWayBack } from './useWayBack';

/** Leads back from a screen within a tab. Such a screen has no header: the arrow stands `beside` the field of its `SearchList`. */
export function BackArrow() {
  const spoken = useSpokenNames();
  const goBack = useWayBack({});
  return <IconButton icon="arrow-left" size={31} color="#2B8FBB" label={spoken('back')} onPress={goBack} />;
}

import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { navigationService } from '@/navigation/navigationService';
import type { BackRoute } from '@/navigation/Routes';
import { takeBackButton } from '@/platform/backButton';

/**
 * Leads to `route`, else to wherever the screen was opened from (its `backRoute`), else to the screen under it, else to
 * the news. The back button of phone and browser does the same, unless the screen has an answer of its own. It does nothing
 * for whoever has left the screen meanwhile: the answer that it was to follow came late.
 */
export function useWayBack({ route, isTaken = false }: { route?: BackRoute; isTaken?: boolean }) {
  const navigation = useNavigation();
  const told = useRoute().params as { backRoute?: BackRoute } | undefined;
  const isOpen = useIsFocused();

  const goBack = () => {
    if (!navigation.isFocused()) return;
    const { type, index } = navigation.getState() ?? {};
    const liesOnAnother = type === 'stack' && Boolean(index);
    const place = route ?? told?.backRoute ?? (liesOnAnother ? undefined : 'Posts');
    if (liesOnAnother) navigation.goBack();
    if (place) navigationService.navigate(...(typeof place === 'string' ? ([place] as const) : place));
  };

  const followButton = useEffectEvent(goBack);
  useEffect(() => (isOpen && !isTaken ? takeBackButton(() => followButton()) : undefined), [isOpen, isTaken]);
  return goBack;
}

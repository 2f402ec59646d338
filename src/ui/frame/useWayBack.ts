import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { navigationService } from '@/navigation/navigationService';
import type { BackRoute } from '@/navigation/Routes';
import { takeBackButton } from '@/platform/frame/backButton';

/** Takes over the back button of the phone or browser while the screen is open. */
export function useBackButton(goBack: () => unknown, isTaken = false) {
  const isOpen = useIsFocused();
  const follow = useEffectEvent(() => void goBack());
  useEffect(() => (isOpen && !isTaken ? takeBackButton(() => follow()) : undefined), [isOpen, isTaken]);
}

/**
 * Leads to `route`, or to the screen's `backRoute`, or to the screen below it, or to the news. The back button of phone and browser does
 * the same, unless the screen has taken it over. A late answer leads nowhere once another screen is open.
 */
export function useWayBack({ route, isTaken }: { route?: BackRoute; isTaken?: boolean }) {
  const navigation = useNavigation();
  const told = useRoute().params as { backRoute?: BackRoute } | undefined;

  const goBack = () => {
    if (!navigation.isFocused()) return;
    const { type, index } = navigation.getState() ?? {};
    const liesOnAnother = type === 'stack' && Boolean(index);
    const place = route ?? told?.backRoute ?? (liesOnAnother ? undefined : 'Posts');
    if (liesOnAnother) navigation.goBack();
    if (place) navigationService.navigate(...(typeof place === 'string' ? ([place] as const) : place));
  };

  useBackButton(goBack, isTaken);
  return goBack;
}

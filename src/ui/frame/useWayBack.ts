import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { navigationService } from '@/navigation/navigationService';
import type { BackRoute } from '@/navigation/Routes';
import { takeBackButton } from '@/platform/frame/backButton';
import { giveUpEntries } from '@/texts/sentences/giveUpEntries';
import { currentDictionary } from '@/texts/textCatalogue';
import { confirm } from '@/ui/dialogs/confirm';

/**
 * Leads to `route`, else to wherever the screen was opened from (its `backRoute`), else to the screen under it, else to
 * the news. The back button of phone and browser does the same, unless the screen has an answer of its own. It does nothing
 * for whoever has left the screen meanwhile: the answer that it was to follow came late. `giveUp` drops what stands in its form
 * unsaved, if the member agrees.
 */
export function useWayBack({ route, isTaken = false, giveUp }: { route?: BackRoute; isTaken?: boolean; giveUp?: () => void }) {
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

  const ask = async () => {
    if (!(await confirm({ title: giveUpEntries[currentDictionary().key] }))) return;
    giveUp?.();
    goBack();
  };
  const leave = giveUp ? ask : goBack;

  const followButton = useEffectEvent(() => void leave());
  useEffect(() => (isOpen && !isTaken ? takeBackButton(() => followButton()) : undefined), [isOpen, isTaken]);
  return leave;
}

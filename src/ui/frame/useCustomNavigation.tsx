import { useNavigation } from '@react-navigation/native';
import { navigationService } from '@/navigation/navigationService';
import type { Destination } from '@/navigation/Routes';
import { config } from '@/platform/config';
import { selectCommonState } from '@/state/common';
import { hideResponse, showResponse } from '@/state/response';
import { store, useAppDispatch } from '@/state/store';
import { selectIsGuest } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';
import { restrictionTexts, type RestrictionTexts } from '@/texts/restrictionTexts';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { useCanOpen } from './useCanOpen';

const isDoqresi = config.APP_NAME === 'doqresi';

/** The text that a guest reads instead of opening the screen. */
function restriction(route: string, texts: RestrictionTexts) {
  if (/posts-details|Comments|Event/.test(route)) return isDoqresi ? texts.commentsDoqresi : texts.comments;
  if (route.includes('Kreise')) return isDoqresi ? texts.groupchatDoqresi : texts.groupchat;
  return '';
}

/**
 * The screen's own navigation, and `customNavigate` for steps that are offered to everybody but open to members only.
 * `canNavigate` says whether such a step leads anywhere: what doesn't takes no tap.
 */
export function useCustomNavigation() {
  const navigation = useNavigation();
  const language = useLanguage();
  const dispatch = useAppDispatch();
  const canNavigate = useCanOpen({ tellsGuests: true });

  const customNavigate = (...destination: Destination) => {
    const [route, params] = destination;
    const state = store.getState();
    if (!selectIsGuest(state)) return navigationService.navigate(...destination);
    const texts = restrictionTexts(language, selectCommonState(state).restrictions);
    if (route !== 'Details' || params.screen !== 'Details') return void dispatch(showResponse({ message: restriction(route, texts) }));

    // Guests may still write to a member.
    const { userId, receiver } = params.params;
    const write = () => {
      navigationService.navigate('DialogPanel', { userId, receiver });
      dispatch(hideResponse());
    };
    const button = <ButtonBackground key="write" label={language.customHistoryHook.news} onPress={write} />;
    const options = canNavigate('DialogPanel') ? [button] : [];
    dispatch(showResponse({ title: language.profileDetails.sendMessageLabel, message: texts.profile, options }));
  };

  return { ...navigation, customNavigate, canNavigate };
}

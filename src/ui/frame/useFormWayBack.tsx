import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { theme } from '@/platform/config';
import { hideResponse, showResponse } from '@/state/response';
import { useAppDispatch } from '@/state/store';
import { useLanguageContext } from '@/texts/LanguageContext';
import { unsavedTexts } from '@/texts/sentences/unsavedTexts';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { useBackButton, useWayBack } from './useWayBack';

interface Unsaved {
  saveLabel: string;
  /** Saves, and then calls `leave`. */
  save: (leave: () => void) => unknown;
  drop: () => void;
}

/**
 * The way back from a form, for `BackButton`. With unsaved changes it asks whether to save them, also for the back button of phone and
 * browser. Whoever leaves by the menu finds the changes there again.
 */
export function useFormWayBack(unsaved: Unsaved | undefined) {
  const { langId } = useLanguageContext();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const leave = useWayBack({ isTaken: true });

  const ask = ({ saveLabel, save, drop }: Unsaved) => {
    const answer = (act: () => unknown) => () => {
      dispatch(hideResponse());
      return act();
    };
    const dropAll = () => {
      leave();
      drop();
    };
    const options = [
      <ButtonBackground key="save" label={saveLabel} onPress={answer(() => save(leave))} />,
      <ButtonBackground key="drop" label={unsavedTexts.drop[langId]} background={theme.ERROR_PRIMARY} onPress={answer(dropAll)} />,
    ];
    dispatch(showResponse({ message: unsavedTexts.question[langId], options }));
  };
  const goBack = () => (unsaved ? ask(unsaved) : leave());

  useBackButton(goBack);
  usePreventRemove(Boolean(unsaved), ({ data: { action } }) => {
    if (action.type === 'POP') goBack(); // Only a swipe comes this far. The other ways have asked already, or lead elsewhere.
    else navigation.dispatch(action);
  });
  return goBack;
}

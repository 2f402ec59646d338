import { BackHandler } from 'react-native';

export interface History {
  canGoBack: () => boolean;
  goBack: () => void;
}

/** On phones, the navigators do this. */
export const followBackButton = (_history: History) => {};

/** Takes over the phone's back button, until the returned function is called. */
export function takeBackButton(goBack: () => void) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    goBack();
    return true;
  });
  return () => subscription.remove();
}

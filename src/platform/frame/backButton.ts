import { BackHandler } from 'react-native';

export interface History {
  canGoBack: () => boolean;
  goBack: () => void;
}

/** The phone's own way back is part of the navigators. */
export const followBackButton = (_history: History) => {};

/** The phone's back button does this, until the returned function is called. */
export function takeBackButton(goBack: () => void) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    goBack();
    return true;
  });
  return () => subscription.remove();
}

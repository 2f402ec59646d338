import { Linking } from 'react-native';

/** The link that opened the app, if one did. */
export const launchLink = () => Linking.getInitialURL();

/** Links that arrive while the app runs. */
export function onLink(handler: (link: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => handler(url));
  return () => subscription.remove();
}

/** Only a page still shows it. */
export const forgetLaunchLink = () => {};

import { Linking } from 'react-native';
import { uncover } from '@/platform/frame/covers';
import { hasRestarted } from './timeZone';

/** The link that opened the app, if one did. */
export const launchLink = async () => (hasRestarted() ? null : Linking.getInitialURL());

/** Links that arrive while the app runs. */
export function onLink(handler: (link: string) => void) {
  const subscription = Linking.addEventListener('url', async ({ url }) => {
    await uncover();
    handler(url);
  });
  return () => subscription.remove();
}

/** Only a page still shows it. */
export const forgetLaunchLink = () => {};

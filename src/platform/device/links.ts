import { Linking } from 'react-native';
import { uncover } from '@/platform/frame/covers';
import { noteWay, wayBeforeRestart } from './timeZone';

export async function launchLink() {
  const before = wayBeforeRestart();
  const link = before ? before.link : await Linking.getInitialURL();
  if (link) noteWay({ link });
  return link;
}

export function onLink(handler: (link: string) => void) {
  const subscription = Linking.addEventListener('url', async ({ url }) => {
    noteWay({ link: url });
    await uncover();
    handler(url);
  });
  return () => subscription.remove();
}

/** Only browsers keep it in their address. */
export const forgetLaunchLink = () => {};

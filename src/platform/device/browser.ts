import { dismissBrowser, openBrowserAsync } from 'expo-web-browser';
import { Linking, Platform } from 'react-native';
import { coverIsGone, covers } from '@/platform/frame/covers';

const close = () => void dismissBrowser().catch(() => {});

/** Opens the system's browser within the app, or else its own. On an iPhone the promise resolves when it is closed. */
export async function openInBrowser(address: string) {
  if (Platform.OS !== 'ios') return openBrowserAsync(address).catch(() => Linking.openURL(address));
  covers.add(close);
  try {
    await openBrowserAsync(address);
    await coverIsGone();
  } catch {
    await Linking.openURL(address);
  } finally {
    covers.delete(close);
  }
}

import { Linking } from 'react-native';
import { openBrowserAsync } from 'expo-web-browser';

/** The in-app browser where the system has one, else its own. */
export const openInBrowser = (address: string) => openBrowserAsync(address).catch(() => Linking.openURL(address));

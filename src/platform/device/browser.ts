import { Linking } from 'react-native';
import { dismissBrowser, openBrowserAsync } from 'expo-web-browser';

/** The in-app browser where the system has one, else its own. */
export const openInBrowser = (address: string) => openBrowserAsync(address).catch(() => Linking.openURL(address));

/** On an iPhone it would cover what a link or push leads to. Refused where none is open, and Android has no such call. */
export const closeBrowser = () => void Promise.resolve(dismissBrowser()).catch(() => {});

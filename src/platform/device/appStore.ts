import { applicationId, nativeApplicationVersion } from 'expo-application';
import { Linking, Platform } from 'react-native';
import { environment } from '@/platform/environment';
import { captureException } from './crash';

export interface StoreEntry {
  installed: string;
  latest: string;
  storeUrl: string;
}

/** Each country has its own store. Most associations offer their app in that of their country alone. */
async function appStoreEntry() {
  const answer = await fetch(`https://itunes.apple.com/lookup?bundleId=${applicationId}&country=${environment.STORE_COUNTRY || 'de'}`);
  const { results: [entry] } = (await answer.json()) as { results: { version: string; trackViewUrl: string }[] };
  return entry && { latest: entry.version, storeUrl: entry.trackViewUrl };
}

/** Google Play has no look-up for apps: the version is read from the app's page. */
async function playStoreEntry() {
  const storeUrl = `https://play.google.com/store/apps/details?id=${applicationId}`;
  const page = await (await fetch(`${storeUrl}&hl=en`)).text();
  const latest = /\[\[\["(\d+(?:\.\d+)+)"]]/.exec(page)?.[1];
  return latest ? { latest, storeUrl } : undefined;
}

/** Undefined for an app that is in no store. */
export async function findStoreEntry(): Promise<StoreEntry | undefined> {
  const entry = await (Platform.OS === 'ios' ? appStoreEntry() : playStoreEntry());
  return entry && { ...entry, installed: nativeApplicationVersion ?? '' };
}

/** Opens the store's own app: a browser within this one could install nothing. */
export const openStore = (storeUrl: string) => void Linking.openURL(storeUrl).catch(captureException);

import { Linking } from 'react-native';
import { openInBrowser } from '@/platform/browser';
import { captureException } from '@/platform/crash';

/** Web pages, mail and phone numbers; nothing else from a post, a dialog or an ad is ever opened. */
export const isLink = (address: string) => /^(https?|mailto|tel):/i.test(address.trim());

export async function openLink(address: string) {
  const text = address.trim();
  if (!isLink(text)) return;
  try {
    await (/^http/i.test(text) ? openInBrowser(text) : Linking.openURL(text));
  } catch (error) {
    captureException(error);
  }
}

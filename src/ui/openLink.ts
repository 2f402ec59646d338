import { Linking } from 'react-native';
import { openInBrowser } from '@/platform/browser';
import { captureException } from '@/platform/crash';

const ownSchemes = ['mailto:', 'tel:'];

/** Opens an address from a post, a dialog or an ad: web pages, mail and phone numbers, and nothing else. */
export async function openLink(address: string) {
  const text = address.trim();
  const scheme = /^([a-z][a-z\d+.-]*:)/i.exec(text)?.[1]?.toLowerCase();
  try {
    if (scheme === 'http:' || scheme === 'https:') await openInBrowser(text);
    else if (scheme && ownSchemes.includes(scheme)) await Linking.openURL(text);
  } catch (error) {
    captureException(error);
  }
}

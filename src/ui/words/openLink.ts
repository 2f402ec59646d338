import { Linking } from 'react-native';
import { openInBrowser } from '@/platform/device/browser';
import { captureException } from '@/platform/device/crash';
import { isURIEncoded } from '@/ui/files/isURIEncoded';
import { normalizeUrl } from './normalizeUrl';

const opened = /^(https?:\/\/|mailto:|tel:)/i;
/** "javascript:", but not the port of "example.org:8080". */
const otherScheme = /^(?![^:]*\.[^:]*:\d)[^/?#]*:/;

/**
 * What may be opened of an address from a post, a profile, a dialog or an ad: web pages, mail and phone numbers, and
 * "example.org" as members write it. Nothing for any other scheme.
 */
export function linkAddress(address: string) {
  const text = address.trim();
  if (/^tel:/i.test(text)) return text.replace(/\s|%20/g, '');
  if (opened.test(text)) return text;
  return !text || otherScheme.test(text) ? undefined : normalizeUrl(text);
}

/** Of a link in HTML, read as browsers do: without what can't be seen. Without a host it would lead into the app. */
export function linkInHtml(address: string) {
  const text = address.replace(/[\u0000-\u001f\u007f]+/g, '').trim().replace(/ /g, '%20');
  return /^[\p{L}\d_-]/u.test(text) ? linkAddress(text) : undefined;
}

export async function openLink(address: string) {
  const link = linkAddress(address);
  if (!link) return;
  try {
    await (/^http/i.test(link) ? openInBrowser(link) : Linking.openURL(isURIEncoded(link))); // an iPhone takes any other one for a file
  } catch (error) {
    captureException(error);
  }
}

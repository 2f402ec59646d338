import { Linking } from 'react-native';
import { openInBrowser } from '@/platform/device/browser';
import { captureException } from '@/platform/device/crash';
import { isURIEncoded } from '@/ui/files/isURIEncoded';
import { normalizeUrl } from './normalizeUrl';

const opened = /^(https?:\/\/|mailto:|tel:)/i;
/** Matches "javascript:", but not the port of "example.org:8080". */
const otherScheme = /^(?![^:]*\.[^:]*:\d)[^/?#]*:/;

/**
 * Makes an address of others safe to open: web pages, mail and phone numbers, also "example.org" without a scheme. Undefined for any other
 * scheme.
 */
export function linkAddress(address: string) {
  const text = address.trim();
  if (/^tel:/i.test(text)) return text.replace(/\s|%20/g, '');
  if (opened.test(text)) return text;
  return !text || otherScheme.test(text) ? undefined : normalizeUrl(text);
}

/** An address in HTML, read as browsers do: without invisible characters. One without a host would lead into the app. */
export function linkInHtml(address: string) {
  const text = address.replace(/[\u0000-\u001f\u007f]+/g, '').trim().replace(/ /g, '%20');
  return /^[\p{L}\d_-]/u.test(text) ? linkAddress(text) : undefined;
}

export async function openLink(address: string) {
  const link = linkAddress(address);
  if (!link) return;
  try {
    await (/^http/i.test(link) ? openInBrowser(link) : Linking.openURL(isURIEncoded(link))); // an iPhone takes an unencoded address for a file
  } catch (error) {
    captureException(error);
  }
}

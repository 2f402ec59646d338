import values from 'build-environment';
import type { Environment } from './environment';

function inBrowser(key: string, value: string) {
  if (key.startsWith('FONT_')) return `${value}, system-ui, sans-serif`;
  return value.startsWith('/') ? window.location.origin + value : value;
}

/** Addresses that begin with "/" belong to the page's own host. A font of the system stands in for one that isn't loaded. */
export const environment = Object.fromEntries(
  Object.entries(values).map(([key, value]) => [key, inBrowser(key, value)]),
) as Environment;

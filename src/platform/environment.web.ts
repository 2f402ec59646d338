import values from 'build-environment';

function inBrowser(key: string, value: string) {
  if (key.startsWith('FONT_')) return `${value}, system-ui, sans-serif`;
  return value.startsWith('/') ? window.location.origin + value : value;
}

/** An address that begins with "/" belongs to the host that serves the page; the system's font stands in for one not loaded. */
export const environment: Readonly<Record<string, string | undefined>> = Object.fromEntries(
  Object.entries(values).map(([key, value]) => [key, inBrowser(key, value)]),
);

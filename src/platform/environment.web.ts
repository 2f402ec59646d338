import values from 'build-environment';

/** An address that begins with "/" belongs to the host that serves the page. */
export const environment: Readonly<Record<string, string | undefined>> = Object.fromEntries(
  Object.entries(values).map(([key, value]) => [key, value.startsWith('/') ? window.location.origin + value : value]),
);

/** A stored path or file name as part of an address. Slashes stay, and what is encoded already isn't encoded twice. */
export const encodePath = (path: string) =>
  path
    .split(/(\/|%[\da-f]{2})/i)
    .map((piece, index) => (index % 2 === 1 ? piece : encodeURIComponent(piece)))
    .join('');

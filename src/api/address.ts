export type QueryValue = string | number | boolean | null | undefined;
export type Query = Readonly<Record<string, QueryValue>>;

/** An address part of dots alone would climb to another folder, encoded or not. */
const encodePart = (value: string | number) => (/^\.+$/.test(String(value)) ? `${value}%20` : encodeURIComponent(value));

/** An address part of others may not be encoded at all: then it stays as it is. */
export function decodePart(part: string) {
  try {
    return decodeURIComponent(part);
  } catch {
    return part;
  }
}

/** A request's path: path`/posts/${id}/likes` encodes every value put into it. */
export const path = (fixed: TemplateStringsArray, ...values: (string | number)[]) =>
  fixed.reduce((text, piece, index) => text + encodePart(values[index - 1] ?? '') + piece);

/** An absent value is left out of the query, an empty one is sent empty. */
function queryText(query: Query = {}) {
  const pairs = Object.entries(query)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`);
  return pairs.join('&');
}

/** Base and path meet in exactly one slash. */
export function joinAddress(base: string, pathText: string, query?: Query) {
  const address = pathText ? `${base.replace(/\/+$/, '')}/${pathText.replace(/^\/+/, '')}` : base;
  const asked = queryText(query);
  return asked ? `${address}${address.includes('?') ? '&' : '?'}${asked}` : address;
}

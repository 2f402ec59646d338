type QueryValue = string | number | boolean | null | undefined;
export type Query = Readonly<Record<string, QueryValue>>;

/** Dots alone would lead to another folder, even encoded. */
const encodePart = (value: string | number) => (/^\.+$/.test(String(value)) ? `${value}%20` : encodeURIComponent(value));

/** Returns a part as it is if it isn't encoded. */
export function decodePart(part: string) {
  try {
    return decodeURIComponent(part);
  } catch {
    return part;
  }
}

/** Encodes every value in the path of a request: path`/posts/${id}/likes`. */
export const path = (fixed: TemplateStringsArray, ...values: (string | number)[]) =>
  fixed.reduce((text, piece, index) => text + encodePart(values[index - 1] ?? '') + piece);

/** Leaves out missing values, but not empty ones. */
function queryText(query: Query = {}) {
  const pairs = Object.entries(query)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`);
  return pairs.join('&');
}

export function joinAddress(base: string, pathText: string, query?: Query) {
  const address = pathText ? `${base.replace(/\/+$/, '')}/${pathText.replace(/^\/+/, '')}` : base;
  const asked = queryText(query);
  return asked ? `${address}${address.includes('?') ? '&' : '?'}${asked}` : address;
}

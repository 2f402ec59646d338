import { parseDocument } from 'htmlparser2';

/** Splits HTML into its elements and texts, without changing them. */
export function piecesOf(html: string) {
  const { children } = parseDocument(html, { withStartIndices: true });
  return children.map(({ startIndex }, place) => html.slice(place > 0 ? startIndex ?? 0 : 0, children[place + 1]?.startIndex ?? html.length));
}

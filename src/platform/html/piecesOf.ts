import { parseDocument } from 'htmlparser2';

/** The elements and texts that HTML consists of, each as it is written there. */
export function piecesOf(html: string) {
  const { children } = parseDocument(html, { withStartIndices: true });
  return children.map(({ startIndex }, place) => html.slice(place > 0 ? startIndex ?? 0 : 0, children[place + 1]?.startIndex ?? html.length));
}

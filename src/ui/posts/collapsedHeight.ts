export type ContentType = 'text' | 'html';

/** How much of a long post is seen: three lines of a text, or a part of the window that the association has set. */
export function collapsedHeight(type: ContentType, window: { height: number; fontScale: number }, percentOfWindow: number, minHeight: number) {
  const wanted = type === 'html' ? (window.height * percentOfWindow) / 100 : 3 * 28 * window.fontScale;
  return Math.max(wanted, minHeight);
}

/** Safari knows checkVisibility since 17.4. Before that it hides what is covered by taking it off the page. */
export const isVisible = (element: Element) => element.checkVisibility?.() ?? element.getClientRects().length > 0;

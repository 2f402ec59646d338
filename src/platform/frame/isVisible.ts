/** Safari has `checkVisibility` since 17.4. In older ones, covered screens have no layout. */
export const isVisible = (element: Element) => element.checkVisibility?.() ?? element.getClientRects().length > 0;

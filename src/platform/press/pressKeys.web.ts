import type { KeyboardEvent } from 'react';

/** What the toolkit leaves out: for it the space bar presses buttons alone, and Enter no link without an address. */
export const pressKeys = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const left = event.key === ' ' ? ':not([role="button"], [role="link"])' : event.key === 'Enter' ? '[role="link"]:not([href])' : undefined;
    if (!left || event.repeat || event.target !== event.currentTarget || !event.currentTarget.matches(left)) return;
    event.preventDefault();
    event.currentTarget.click();
  },
};

import type { KeyboardEvent } from 'react';

/** React Native for browsers lets the space bar press only buttons, and Enter no link without an address. */
export const pressKeys = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const left = event.key === ' ' ? ':not([role="button"], [role="link"])' : event.key === 'Enter' ? '[role="link"]:not([href])' : undefined;
    if (!left || event.repeat || event.target !== event.currentTarget || !event.currentTarget.matches(left)) return;
    event.preventDefault();
    event.currentTarget.click();
  },
};

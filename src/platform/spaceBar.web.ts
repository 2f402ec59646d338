import type { KeyboardEvent } from 'react';

/** Ticks boxes and options too: on its own it presses buttons only, and scrolls the page. */
export const spaceBar = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const own = event.key === ' ' ? '[role="checkbox"], [role="radio"]' : '[role="link"]:not([href])';
    if ((event.key !== ' ' && event.key !== 'Enter') || event.repeat || !event.currentTarget.matches(own)) return;
    event.preventDefault();
    event.currentTarget.click();
  },
};

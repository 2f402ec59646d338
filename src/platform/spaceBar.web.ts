import type { KeyboardEvent } from 'react';

/** Ticks boxes and options too: on its own it presses buttons only, and scrolls the page. */
export const spaceBar = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    if (event.key !== ' ' || !event.currentTarget.matches('[role="checkbox"], [role="radio"]')) return;
    event.preventDefault();
    event.currentTarget.click();
  },
};

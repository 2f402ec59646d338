import { useEffect, useEffectEvent } from 'react';
import { wantsLessMotion } from '@/platform/frame/lessMotion';
import type { TapBesideProps } from './TapBeside';

const parts = ['pointerdown', 'mousedown', 'touchstart', 'pointerup', 'mouseup', 'touchend', 'click'] as const;

/** A layer would lie under whatever the page draws later: the page itself keeps every part of the tap to itself. */
export function TapBeside({ of, onTap }: TapBesideProps) {
  const take = useEffectEvent((event: Event) => {
    const open = of.current as Node | null;
    if (event.target instanceof Node && open?.contains(event.target)) return;
    event.stopImmediatePropagation();
    // A touch may still become a scroll.
    if (event.type === 'mousedown' || event.type === 'click') event.preventDefault();
    if (event.type === 'click') onTap();
  });
  const leave = useEffectEvent((event: KeyboardEvent) => {
    if (event.key !== 'Escape') return;
    event.preventDefault(); // the dialog around it stays
    onTap();
  });

  useEffect(() => {
    const opened = of.current as Element | null;
    opened?.scrollIntoView({ block: 'nearest', behavior: wantsLessMotion() ? 'instant' : 'smooth' });
    // Whoever moves by keyboard goes on from here, not from the top of the page: on the way in, where the button is gone, and out.
    if (document.activeElement === document.body) opened?.querySelector<HTMLElement>('[tabindex="0"]')?.focus({ preventScroll: true });
    return () => {
      const { activeElement, body } = document;
      if (activeElement !== body && !opened?.contains(activeElement)) return;
      opened?.querySelector<HTMLElement>('[aria-expanded]')?.focus({ preventScroll: true });
    };
  }, [of]);

  useEffect(() => {
    const listener = (event: Event) => take(event);
    const keyListener = (event: KeyboardEvent) => leave(event);
    parts.forEach((part) => window.addEventListener(part, listener, true));
    window.addEventListener('keydown', keyListener, true);
    return () => {
      parts.forEach((part) => window.removeEventListener(part, listener, true));
      window.removeEventListener('keydown', keyListener, true);
    };
  }, []);
  return null;
}

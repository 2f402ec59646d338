import { useEffect, useEffectEvent } from 'react';
import { wantsLessMotion } from '@/platform/frame/lessMotion';
import type { TapBesideProps } from './TapBeside';

const parts = ['pointerdown', 'mousedown', 'touchstart', 'pointerup', 'mouseup', 'touchend', 'click'] as const;

/** Listens on the whole page: a layer would lie below whatever is drawn later. */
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
    event.preventDefault(); // the dialog around it must stay open
    onTap();
  });

  useEffect(() => {
    const opened = of.current as Element | null;
    opened?.scrollIntoView({ block: 'nearest', behavior: wantsLessMotion() ? 'instant' : 'smooth' });
    // Keeps the place of the keyboard: when something opens and its button goes, and when it closes.
    if (document.activeElement === document.body) opened?.querySelector<HTMLElement>('[tabindex="0"]')?.focus({ preventScroll: true });
    return () => {
      const { activeElement, body } = document;
      if (activeElement !== body && !opened?.contains(activeElement)) return;
      opened?.querySelector<HTMLElement>('[aria-expanded]')?.focus({ preventScroll: true });
    };
  }, [of]);

  useEffect(() => {
    const ending = new AbortController();
    const options = { capture: true, signal: ending.signal };
    parts.forEach((part) => window.addEventListener(part, (event) => take(event), options));
    window.addEventListener('keydown', (event) => leave(event), options);
    return () => ending.abort();
  }, []);
  return null;
}

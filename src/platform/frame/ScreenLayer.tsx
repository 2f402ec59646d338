import { useEffect, useLayoutEffect, useRef, type CSSProperties, type ReactNode } from 'react';
import { isVisible } from './isVisible';
import { keepFocus } from './keepFocus';

const filling: CSSProperties = { position: 'absolute', inset: 0, display: 'flex', flexDirection: 'column', outline: 'none' };
const shown: CSSProperties = { ...filling, zIndex: 1 };
/** Hides a screen, but keeps its layout: to lay it out again would slow down both ways. */
const unseen: CSSProperties = { ...filling, ...(CSS.supports('content-visibility', 'hidden') ? { contentVisibility: 'hidden' } : { display: 'none' }) };

/** An attribute tells it. To ask the browser would have it work out the styles of the whole page. */
export const isCovered = (element: Element) => element.closest('[data-covered]') !== null;

/** The event of a screen that is shown again. Nothing in it could be measured before. */
export const screenShown = 'screenshown';

/** Moves the focus along, if it was in the screen that is covered now. */
const takeFocus = (layer: HTMLElement) => keepFocus(layer, layer, (focused) => focused !== document.body && isVisible(focused));

/** For browsers: one of several screens that lie on each other. Those below the shown one stay as they were left. */
export function ScreenLayer({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  useEffect(() => {
    if (isShown) document.dispatchEvent(new Event(screenShown));
  }, [isShown]);
  const layer = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => (isShown && layer.current ? takeFocus(layer.current) : undefined), [isShown]);
  return <div ref={layer} tabIndex={-1} data-covered={isShown ? undefined : ''} style={isShown ? shown : unseen}>{children}</div>;
}

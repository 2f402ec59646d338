import { useEffect, useLayoutEffect, useRef, type CSSProperties, type ReactNode } from 'react';
import { isVisible } from './isVisible';
import { keepFocus } from './keepFocus';

const filling: CSSProperties = { position: 'absolute', inset: 0, display: 'flex', flexDirection: 'column', outline: 'none' };
const shown: CSSProperties = { ...filling, zIndex: 1 };
/** The browser keeps what it has measured. Taking all of it off the page, and laying it out anew later, would hold up both ways. */
const unseen: CSSProperties = { ...filling, ...(CSS.supports('content-visibility', 'hidden') ? { contentVisibility: 'hidden' } : { display: 'none' }) };

/** Told without asking the browser, which would work out the styles of the whole page first. */
export const isCovered = (element: Element) => element.closest('[data-covered]') !== null;

/** The page hears it when a covered screen is back: nothing there could be measured meanwhile. */
export const screenShown = 'screenshown';

/** The keyboard goes on in the shown layer, if it was in the one that is covered now. */
const takeFocus = (layer: HTMLElement) => keepFocus(layer, layer, (focused) => focused !== document.body && isVisible(focused));

/** In browsers, one of the screens that lie on each other. Those under the shown one stay as they were left, out of sight and reach. */
export function ScreenLayer({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  useEffect(() => {
    if (isShown) document.dispatchEvent(new Event(screenShown));
  }, [isShown]);
  const layer = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => (isShown && layer.current ? takeFocus(layer.current) : undefined), [isShown]);
  return <div ref={layer} tabIndex={-1} data-covered={isShown ? undefined : ''} style={isShown ? shown : unseen}>{children}</div>;
}

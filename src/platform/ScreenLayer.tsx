import { useEffect, type CSSProperties, type ReactNode } from 'react';

const filling: CSSProperties = { position: 'absolute', inset: 0, display: 'flex', flexDirection: 'column' };
const shown: CSSProperties = { ...filling, zIndex: 1 };
/** The browser keeps what it has measured. Taking all of it off the page, and laying it out anew later, would hold up both ways. */
const unseen: CSSProperties = { ...filling, ...(CSS.supports('content-visibility', 'hidden') ? { contentVisibility: 'hidden' } : { display: 'none' }) };

/** The page hears it when a covered screen is back: nothing there could be measured meanwhile. */
export const screenShown = 'screenshown';

/** In browsers, one of the screens that lie on each other. Those under the shown one stay as they were left, out of sight and reach. */
export function ScreenLayer({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  useEffect(() => {
    if (isShown) document.dispatchEvent(new Event(screenShown));
  }, [isShown]);
  return <div style={isShown ? shown : unseen}>{children}</div>;
}

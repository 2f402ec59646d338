import type { CSSProperties, ReactNode } from 'react';

const filling: CSSProperties = { position: 'absolute', inset: 0, display: 'flex', flexDirection: 'column' };
const shown: CSSProperties = { ...filling, zIndex: 1 };
/** The browser keeps what it has measured. Taking all of it off the page, and laying it out anew later, would hold up both ways. */
const unseen: CSSProperties = { ...filling, ...(CSS.supports('content-visibility', 'hidden') ? { contentVisibility: 'hidden' } : { display: 'none' }) };

/** One of the screens that lie on each other. Those under the shown one stay as they were left, out of sight and reach. */
export const ScreenLayer = ({ isShown, children }: { isShown: boolean; children: ReactNode }) => <div style={isShown ? shown : unseen}>{children}</div>;

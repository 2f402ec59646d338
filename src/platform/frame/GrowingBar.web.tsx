import type { GrowingBarProps } from './GrowingBar';

/** Never begins at nothing: rows are drawn before anybody sees them. */
export const GrowingBar = ({ share, color }: GrowingBarProps) => (
  <div style={{ height: '100%', width: `${share}%`, backgroundColor: color, transition: 'width 0.5s' }} />
);

import type { GrowingBarProps } from './GrowingBar';

/** Fills its parent from the left, and moves on when its share changes. Rows are drawn before anybody sees them: none of them begins at nothing. */
export const GrowingBar = ({ share, color }: GrowingBarProps) => (
  <div style={{ height: '100%', width: `${share}%`, backgroundColor: color, transition: 'width 0.5s' }} />
);

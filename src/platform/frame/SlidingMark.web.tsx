import type { SlidingMarkProps } from './SlidingMark';

export const SlidingMark = ({ count, index, color }: SlidingMarkProps) => (
  <div
    style={{ position: 'absolute', top: 0, bottom: 0, left: 0, width: `${100 / count}%`, borderRadius: 10, backgroundColor: color, transform: `translateX(${100 * index}%)`, transition: 'transform 0.25s ease-out' }}
  />
);

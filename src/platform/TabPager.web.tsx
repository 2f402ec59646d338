import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { TabPagerProps } from './TabPager';

const row = { flex: 1, minHeight: 0, display: 'flex', scrollSnapType: 'x mandatory', scrollbarWidth: 'none', overflowY: 'hidden', overscrollBehaviorX: 'contain' } as const;
const page = { flex: '0 0 100%', minWidth: 0, display: 'flex', flexDirection: 'column', scrollSnapAlign: 'start', scrollSnapStop: 'always' } as const;

/** The browser's own scrolling, a page at a time. It doesn't go on to the browser's history. */
export function TabPager({ index, canSwipe, onSwipe, children }: TabPagerProps) {
  const frame = useRef<HTMLDivElement>(null);
  const show = useEffectEvent((behavior: ScrollBehavior) => frame.current?.scrollTo({ left: index * frame.current.clientWidth, behavior }));
  /** On the way to a page that was asked for, others pass by, unless a finger stops there. */
  const isLed = useRef(false);
  const arrive = useEffectEvent((place: number) => {
    if (place === index) isLed.current = false;
    else if (!isLed.current) onSwipe(place);
  });
  const letGo = () => {
    isLed.current = false;
  };

  const last = useRef(index);
  useLayoutEffect(() => {
    isLed.current = index !== last.current;
    show(Math.abs(index - last.current) === 1 ? 'smooth' : 'instant');
    last.current = index;
  }, [index]);

  useEffect(() => {
    const { current } = frame;
    if (!current) return undefined;
    const placeOf = (element: Element) => Array.from(current.children).indexOf(element);
    const arrivals = new IntersectionObserver(
      (pages) => pages.forEach(({ intersectionRatio, target }) => intersectionRatio > 0.98 && arrive(placeOf(target))),
      { root: current, threshold: 0.99 },
    );
    Array.from(current.children).forEach((element) => arrivals.observe(element));
    const sizes = new ResizeObserver(() => show('instant'));
    sizes.observe(current);
    return () => {
      arrivals.disconnect();
      sizes.disconnect();
    };
  }, [children.length]);

  return (
    <div ref={frame} onTouchStart={letGo} onWheel={letGo} style={{ ...row, overflowX: canSwipe ? 'auto' : 'hidden' }}>
      {children.map((child, place) => <div key={child.key} inert={place !== index} style={page}>{child}</div>)}
    </div>
  );
}

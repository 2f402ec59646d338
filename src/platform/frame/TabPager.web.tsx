import { useDeferredValue, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { wantsLessMotion } from './lessMotion';
import type { TabPagerProps } from './TabPager';

const row = { flex: 1, minHeight: 0, display: 'flex', scrollSnapType: 'x mandatory', scrollbarWidth: 'none', overflowY: 'hidden', overscrollBehaviorX: 'contain' } as const;
const page = { flex: '0 0 100%', minWidth: 0, display: 'flex', flexDirection: 'column', scrollSnapAlign: 'start', scrollSnapStop: 'always' } as const;

const pressable = 'a, button, input, textarea, iframe, [tabindex="0"]';

/** A page without a button takes the focus itself, or the Tab key would skip its text. */
function keepReachable(opened: Element) {
  const panel = opened.firstElementChild as HTMLElement;
  const look = () => {
    if (panel.querySelector(pressable)) panel.removeAttribute('tabindex');
    else panel.tabIndex = 0;
  };
  const changes = new MutationObserver(look);
  changes.observe(opened, { childList: true, subtree: true });
  look();
  return () => changes.disconnect();
}

export function TabPager({ index, canSwipe, onSwipe, children }: TabPagerProps) {
  const frame = useRef<HTMLDivElement>(null);
  const show = useEffectEvent((behavior: ScrollBehavior) => frame.current?.scrollTo({ left: index * frame.current.clientWidth, behavior }));
  /** Tells a swipe from the browser's own scrolling, such as to a chosen page or after a change of the pages. */
  const isByHand = useRef(false);
  const arrive = useEffectEvent((place: number) => {
    if (isByHand.current && place !== index) onSwipe(place);
  });
  const stop = useEffectEvent(() => {
    if (!isByHand.current) show('instant');
  });
  const takeOver = () => {
    isByHand.current = true;
  };

  const last = useRef(index);
  useLayoutEffect(() => {
    const { scrollLeft = 0, clientWidth = 0 } = frame.current ?? {};
    if (Math.abs(scrollLeft - index * clientWidth) > clientWidth / 20) isByHand.current = false;
    show(Math.abs(index - last.current) === 1 && !wantsLessMotion() ? 'smooth' : 'instant');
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
    current.addEventListener('scrollend', stop);
    return () => {
      current.removeEventListener('scrollend', stop);
      arrivals.disconnect();
      sizes.disconnect();
    };
  }, [children.length]);

  const reachable = useDeferredValue(index); // a moment later, since it looks at every element of two pages
  useEffect(() => {
    const opened = frame.current?.children[reachable];
    return opened && keepReachable(opened);
  }, [reachable]);

  return (
    <div ref={frame} onTouchStart={takeOver} onWheel={takeOver} style={{ ...row, overflowX: canSwipe ? 'auto' : 'hidden' }}>
      {children.map((child, place) => <div key={child.key} inert={place !== reachable} style={page}>{child}</div>)}
    </div>
  );
}

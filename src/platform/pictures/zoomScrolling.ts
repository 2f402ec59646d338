type Place = Pick<MouseEvent, 'clientX' | 'clientY'>;

const largest = 5;
const doubleTapZoom = 2.5;

/**
 * Zooms the content of a scrolling element by two fingers, a trackpad or a double tap. The browser still scrolls by itself. `onRest` is
 * called with the new zoom when the content should be drawn again.
 */
export function zoomScrolling(scroller: HTMLElement, content: HTMLElement, onRest: (zoom: number) => void) {
  const ending = new AbortController();
  const options = { signal: ending.signal, passive: false };
  let zoom = 1;
  let spread = 0;
  let resting: ReturnType<typeof setTimeout> | undefined;

  const zoomTo = (wanted: number, { clientX, clientY }: Place) => {
    const { left, top } = scroller.getBoundingClientRect();
    const [x, y] = [clientX - left, clientY - top];
    const next = Math.max(1, Math.min(largest, wanted));
    const growth = next / zoom;
    const place = { left: (scroller.scrollLeft + x) * growth - x, top: (scroller.scrollTop + y) * growth - y };
    zoom = next;
    content.style.width = `${100 * zoom}%`;
    scroller.scrollTo(place);
    clearTimeout(resting);
    resting = setTimeout(() => onRest(zoom), 200);
  };

  const pinch = (event: TouchEvent) => {
    const [one, other] = Array.from(event.touches);
    if (!one || !other) return;
    event.preventDefault();
    const now = Math.hypot(one.clientX - other.clientX, one.clientY - other.clientY);
    const middle = { clientX: (one.clientX + other.clientX) / 2, clientY: (one.clientY + other.clientY) / 2 };
    if (event.type === 'touchmove') zoomTo((zoom * now) / spread, middle);
    spread = now;
  };
  scroller.addEventListener('touchstart', pinch, options);
  scroller.addEventListener('touchmove', pinch, options);
  scroller.addEventListener('dblclick', (event) => zoomTo(zoom > 1 ? 1 : doubleTapZoom, event), options);
  scroller.addEventListener(
    'wheel',
    (event) => {
      if (!event.ctrlKey) return; // a trackpad's event for two fingers that move apart
      event.preventDefault();
      zoomTo(zoom * Math.exp(-event.deltaY * 0.01), event);
    },
    options,
  );
  return () => {
    ending.abort();
    clearTimeout(resting);
  };
}

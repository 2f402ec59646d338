/**
 * Turns touches and mouse movements on a scroll area into one pull gesture. A press that begins
 * while nothing under it is scrolled down is remembered, its first clear movement decides whether
 * it is a pull, and from then on the distance is reported until the release. The handlers share
 * `start` and `pulling`, so one gesture is followed at a time.
 */
interface Point {
  clientX: number;
  clientY: number;
}

/**
 * Goes from the target up to `area` itself, so a scrolled box inside a row prevents a pull, too.
 */
function isAtTop(target: EventTarget | null, area: Element) {
  for (let each = target instanceof Element ? target : null; each && area.contains(each); each = each.parentElement) {
    if (each.scrollTop > 0) return false;
  }
  return true;
}

/** Notices when a finger or the mouse pulls the content down from its top. The returned function ends that. */
export function watchPull(area: HTMLElement, onPull: (distance: number) => void, onRelease: () => void) {
  let start: Point | undefined;
  let pulling = false;

  const begin = (event: Event, point?: Point) => {
    start = isAtTop(event.target, area) ? point : undefined;
  };
  const move = (event: Event, point?: Point) => {
    if (!start || !point) return;
    const down = point.clientY - start.clientY;
    const aside = Math.abs(point.clientX - start.clientX);
    if (!pulling) {
      // Below 8 pixels the direction stays open. 10 down and 4 aside becomes a pull; 6 down and 9
      // aside is dropped until the next press.
      if (Math.max(Math.abs(down), aside) < 8) return;
      if (down <= aside) {
        start = undefined; // the member scrolls, swipes or selects a text
        return;
      }
      getSelection()?.removeAllRanges();
      pulling = true;
    }
    event.preventDefault();
    onPull(Math.max(0, down));
  };
  const end = () => {
    start = undefined;
    if (!pulling) return;
    pulling = false;
    onRelease();
    // The button under the mouse must not be pressed.
    const swallow = (event: Event) => event.stopPropagation();
    area.addEventListener('click', swallow, true);
    // Taken away right after, even if the release brought no click, so that later clicks get
    // through.
    setTimeout(() => area.removeEventListener('click', swallow, true));
  };
  const keepStill = (event: Event) => {
    if (pulling) event.preventDefault();
  };

  const listeners = new AbortController();
  const { signal } = listeners;
  area.addEventListener('touchstart', (event) => begin(event, event.touches[0]), { signal, passive: true });
  // Not passive, else the browser would ignore `preventDefault` in `move` and scroll along.
  area.addEventListener('touchmove', (event) => move(event, event.touches[0]), { signal, passive: false });
  area.addEventListener('touchend', end, { signal });
  area.addEventListener('touchcancel', end, { signal });
  area.addEventListener('mousedown', (event) => begin(event, event.button === 0 ? event : undefined), { signal });
  area.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
  area.addEventListener('selectstart', keepStill, { signal });
  // On the window, since the mouse may leave the area while it pulls.
  addEventListener('mousemove', (event) => move(event, event), { signal });
  addEventListener('mouseup', end, { signal });
  return () => listeners.abort();
}

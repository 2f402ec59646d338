import { oncePainted } from '@/platform/device/painted';
import { isVisible } from './isVisible';

/** What had the focus in each part of the page, when it was covered. */
const left = new WeakMap<HTMLElement, HTMLElement>();

/**
 * Call it when a part of the page is shown: the focus returns to where it was in that part, or goes to `first`, unless it is in place
 * already. Call the returned function when the part is covered.
 */
export function keepFocus(part: HTMLElement, first: HTMLElement, isInPlace: (focused: Element) => boolean) {
  // The focus needs a layout, which nobody should wait for.
  const callOff = oncePainted(() => {
    if (document.activeElement && isInPlace(document.activeElement)) return;
    const last = left.get(part);
    (last && isVisible(last) ? last : first).focus({ preventScroll: true });
  });
  return () => {
    callOff();
    const { activeElement } = document;
    if (activeElement instanceof HTMLElement && part.contains(activeElement)) left.set(part, activeElement);
  };
}

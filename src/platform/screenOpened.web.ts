import type { Text } from 'react-native';

export const nameThePage = (name: string) => {
  document.title = name;
};

/** What had the focus when a screen was left has it again after the way back. */
const left = new WeakMap<HTMLElement, HTMLElement>();

const isThere = (element: HTMLElement | undefined) => element?.isConnected && element.checkVisibility();

/** The keyboard and a screen reader go on from the screen's heading, unless a field has asked for the focus. */
export function screenOpened(heading: Text | null) {
  const element = heading as unknown as HTMLElement | null;
  const screen = element?.closest<HTMLElement>('[role=main]');
  if (!element || !screen) return () => {};
  const last = left.get(screen);
  // The focus asks for a layout of its own, which nobody should wait for.
  const timer = setTimeout(() => {
    if (document.activeElement && screen.contains(document.activeElement)) return;
    element.tabIndex = -1;
    element.style.outline = 'none';
    (last && isThere(last) ? last : element).focus({ preventScroll: true });
  });
  return () => {
    clearTimeout(timer);
    const { activeElement } = document;
    if (activeElement instanceof HTMLElement && screen.contains(activeElement)) left.set(screen, activeElement);
  };
}

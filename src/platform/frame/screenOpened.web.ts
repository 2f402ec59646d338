import type { Text } from 'react-native';
import { keepFocus } from './keepFocus';

export const nameThePage = (name: string) => {
  document.title = name;
};

/** Moves keyboard and screen reader to the screen's heading, unless a field has taken the focus. */
export function screenOpened(heading: Text | null) {
  const element = heading as unknown as HTMLElement | null;
  const screen = element?.closest<HTMLElement>('[role=main]');
  if (!element || !screen) return () => {};
  element.tabIndex = -1;
  element.style.outline = 'none';
  return keepFocus(screen, element, (focused) => screen.contains(focused));
}

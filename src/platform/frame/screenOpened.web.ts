import type { Text } from 'react-native';
import { keepFocus } from './keepFocus';

export const nameThePage = (name: string) => {
  document.title = name;
};

/** The keyboard and a screen reader go on from the screen's heading, unless a field has asked for the focus. */
export function screenOpened(heading: Text | null) {
  const element = heading as unknown as HTMLElement | null;
  const screen = element?.closest<HTMLElement>('[role=main]');
  if (!element || !screen) return () => {};
  element.tabIndex = -1;
  element.style.outline = 'none';
  return keepFocus(screen, element, (focused) => screen.contains(focused));
}

import { AccessibilityInfo, type Text } from 'react-native';

export const nameThePage = (_name: string) => {};

/** Moves a screen reader to the screen's heading. */
export function screenOpened(heading: Text | null) {
  if (heading) AccessibilityInfo.sendAccessibilityEvent(heading, 'focus');
  return () => {};
}

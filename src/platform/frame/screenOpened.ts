import { AccessibilityInfo, type Text } from 'react-native';

/** Only a page has a name of its own. */
export const nameThePage = (_name: string) => {};

/** A screen reader goes on from the screen's heading. */
export function screenOpened(heading: Text | null) {
  if (heading) AccessibilityInfo.sendAccessibilityEvent(heading, 'focus');
  return () => {};
}

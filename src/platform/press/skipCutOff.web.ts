import type { View } from 'react-native';
import { oncePainted } from '@/platform/device/painted';

/** Has the Tab key skip what lies below the lower edge of `frame`. The returned function ends that. */
export function skipCutOff(frame: View | null) {
  const element = frame as unknown as HTMLElement;
  let skipped: HTMLElement[] = [];
  const callOff = oncePainted(() => {
    const edge = element.getBoundingClientRect().bottom + 1;
    skipped = Array.from(element.querySelectorAll<HTMLElement>('a, button, iframe')).filter((each) => each.getBoundingClientRect().bottom > edge);
    for (const each of skipped) each.tabIndex = -1;
  });
  return () => {
    callOff();
    for (const each of skipped) each.tabIndex = 0;
  };
}

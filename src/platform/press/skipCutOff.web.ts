import type { View } from 'react-native';
import { oncePainted } from '@/platform/device/painted';

/** Takes what lies below the lower edge of `frame` out of the keyboard's way. The returned function gives it back. */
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

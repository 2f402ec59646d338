import { Platform } from 'react-native';

/** How large the pages are at first. On a screen held sideways, a whole page would be too small to read. */
export function getPdfScale({ width, height }: { width: number; height: number }) {
  if (height >= width) return 1;
  return Platform.OS === 'ios' ? 6 : 2.2;
}

declare module 'react-native-web/dist/exports/StyleSheet' {
  import type { CSSProperties } from 'react';
  import type { StyleProp, ViewStyle } from 'react-native';

  /** What a style is to a browser: class names, and what has none. */
  export default function inBrowser(style: StyleProp<ViewStyle>): [string, CSSProperties | null];
}

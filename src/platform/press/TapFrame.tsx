import type { ReactNode, RefObject } from 'react';
import { View, type GestureResponderEvent } from 'react-native';
import { isIgnored } from './ignoreNextTap';

interface OpenThing {
  area: RefObject<View | null>;
  close: () => void;
}

/** What a tap beside it closes. */
export const openThings = new Set<OpenThing>();

/** Stands around the app, and catches the taps that only close something. */
export function TapFrame({ children }: { children: ReactNode }) {
  const isBeside = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) =>
    [...openThings].some(({ area }) => {
      let beside = false;
      area.current?.measure((_x, _y, width, height, left, top) => {
        beside = pageX < left || pageX > left + width || pageY < top || pageY > top + height;
      });
      return beside;
    });
  return (
    <View className="flex-1" onStartShouldSetResponderCapture={(event) => isIgnored() || isBeside(event)} onResponderRelease={() => openThings.forEach(({ close }) => close())}>
      {children}
    </View>
  );
}

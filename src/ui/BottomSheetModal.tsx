import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, Platform, Pressable, useWindowDimensions, View, type GestureResponderEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DialogLayer } from '@/platform/DialogLayer';
import { useSpokenNames } from '@/texts/spokenNames';
import { useBottomSheetContext } from './BottomSheetContext';

const useNativeDriver = Platform.OS !== 'web';
/** As stiff as this damping allows without swinging: a slower panel would move away under the finger. */
const spring = { damping: 25, mass: 1, stiffness: 156, useNativeDriver };
/** How far it can be pulled up; so much of it waits below the screen's edge. */
const stretch = 100;

/** The panel's way down from its resting place. */
function useOffset(open: boolean, onGone: () => void) {
  const { height } = useWindowDimensions();
  const [offset] = useState(() => new Animated.Value(height));
  const rest = () => Animated.spring(offset, { ...spring, toValue: 0 }).start();
  const leave = (then: () => void) =>
    Animated.timing(offset, { toValue: height, duration: 250, useNativeDriver }).start(({ finished }) => finished && then());

  useEffect(() => {
    if (open) rest();
    else leave(onGone);
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [open]);
  return { offset, height, rest, leave };
}

function Panel({ children, onGone }: { children: ReactNode; onGone: () => void }) {
  const { open, onClose } = useBottomSheetContext();
  const { offset, height, rest, leave } = useOffset(open, onGone);
  const { bottom } = useSafeAreaInsets();
  const spoken = useSpokenNames();
  const start = useRef(0);
  // The list behind may move on; the menu stays that of the entry it was opened for.
  const [rows] = useState(children);

  const dragged = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.pageY - start.current;
  const release = (event: GestureResponderEvent) => (dragged(event) < height / 4 ? rest() : leave(onClose));

  return (
    <DialogLayer title={spoken('more')} onEscape={onClose}>
      <View className="flex-1 justify-end" style={{ pointerEvents: open ? 'auto' : 'none' }}>
        <Animated.View
          style={{ position: 'absolute', inset: 0, opacity: offset.interpolate({ inputRange: [0, height], outputRange: [1, 0], extrapolate: 'clamp' }) }}
        >
          <Pressable accessible={false} tabIndex={-1} className="flex-1 cursor-default bg-veil" onPress={onClose} />
        </Animated.View>
        <Animated.View
          style={{ marginBottom: -stretch, transform: [{ translateY: offset }] }}
          onStartShouldSetResponderCapture={({ nativeEvent }) => {
            start.current = nativeEvent.pageY;
            return false;
          }}
          onMoveShouldSetResponder={(event) => Math.abs(dragged(event)) > 8}
          onResponderMove={(event) => offset.setValue(Math.max(dragged(event) > 0 ? dragged(event) : dragged(event) / 3, -stretch))}
          onResponderRelease={release}
          onResponderTerminate={release}
        >
          <View className="touch-none rounded-t-[24px] bg-background-primary px-4 shadow-sheet" style={{ paddingBottom: stretch + bottom + 16 }}>
            <View className="my-3 h-1 w-10 self-center rounded-full bg-border" />
            {rows}
          </View>
        </Animated.View>
      </View>
    </DialogLayer>
  );
}

/** The panel of a menu. It closes by a tap beside it, and when it's dragged down by a quarter of the screen. */
export function BottomSheetModal({ children }: { children: ReactNode }) {
  const { open } = useBottomSheetContext();
  const [drawn, setDrawn] = useState(open);
  if (open && !drawn) setDrawn(true);
  return drawn ? <Panel onGone={() => setDrawn(false)}>{children}</Panel> : null;
}

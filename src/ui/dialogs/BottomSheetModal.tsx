import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, Easing, Platform, Pressable, useWindowDimensions, View, type GestureResponderEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DialogLayer } from '@/platform/DialogLayer';
import { useSpokenNames } from '@/texts/spokenNames';
import { useBottomSheetContext } from './BottomSheetContext';

/** Soon at rest, so that no row moves away under the finger. */
const slide = { duration: 250, easing: Easing.out(Easing.cubic), useNativeDriver: Platform.OS !== 'web' };
/** How far it can be pulled up; so much of it waits below the screen's edge. */
const stretch = 100;

/** The panel's way down from its resting place. */
function useOffset(open: boolean, onGone: () => void) {
  const { height } = useWindowDimensions();
  const [offset] = useState(() => new Animated.Value(height));
  const rest = () => Animated.timing(offset, { ...slide, toValue: 0 }).start();

  useEffect(() => {
    if (open) rest();
    else Animated.timing(offset, { ...slide, toValue: height }).start(({ finished }) => finished && onGone());
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [open]);
  return { offset, height, rest };
}

function Panel({ children, onGone }: { children: ReactNode; onGone: () => void }) {
  const { open, onClose } = useBottomSheetContext();
  const { offset, height, rest } = useOffset(open, onGone);
  const { bottom } = useSafeAreaInsets();
  const spoken = useSpokenNames();
  const start = useRef(0);
  // The list behind may move on; the menu stays that of the entry it was opened for.
  const [rows] = useState(children);

  const dragged = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.pageY - start.current;
  const release = (event: GestureResponderEvent) => (dragged(event) < height / 4 ? rest() : onClose());

  return (
    <DialogLayer title={spoken('more')} onClose={onClose} ignoresBackKey>
      <View className="flex-1 justify-end" style={{ pointerEvents: open ? 'auto' : 'none' }}>
        <Animated.View
          style={{ position: 'absolute', inset: 0, opacity: offset.interpolate({ inputRange: [0, height], outputRange: [1, 0], extrapolate: 'clamp' }) }}
        >
          <Pressable accessible={false} tabIndex={-1} className="flex-1 web:cursor-default bg-veil" onPress={onClose} />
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
          <View className="web:touch-none rounded-t-[24px] bg-background-primary px-4 shadow-sheet" style={{ paddingBottom: stretch + bottom + 16 }}>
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

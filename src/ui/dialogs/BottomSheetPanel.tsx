import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { Animated, Easing, Platform, Pressable, ScrollView, useWindowDimensions, View, type GestureResponderEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { columnWidth } from '@/platform/frame/columnWidth';
import { DialogLayer } from '@/platform/frame/DialogLayer';
import { wantsLessMotion } from '@/platform/frame/lessMotion';
import { useSpokenNames } from '@/texts/spokenNames';
import { useBottomSheetContext } from './BottomSheetContext';

/** Short, so that no row moves away under the finger. */
const slide = () => ({ duration: wantsLessMotion() ? 0 : 250, easing: Easing.out(Easing.cubic), useNativeDriver: Platform.OS !== 'web' });
/** How far the panel can be pulled up. That much of it waits below the edge of the screen. */
const stretch = 100;

/** How far the panel is below its resting place. */
function useOffset(open: boolean, onGone: () => void) {
  const { height } = useWindowDimensions();
  const [offset] = useState(() => new Animated.Value(height));
  const rest = () => Animated.timing(offset, { ...slide(), toValue: 0 }).start();

  const move = useEffectEvent(() => {
    if (open) rest();
    else Animated.timing(offset, { ...slide(), toValue: height }).start(({ finished }) => finished && onGone());
  });
  useEffect(() => move(), [open]);
  return { offset, height, rest };
}

/** A tap beside the panel closes it, and so does a drag by a quarter of the screen. */
export function BottomSheetPanel({ children, onGone }: { children: ReactNode; onGone: () => void }) {
  const { open, onClose } = useBottomSheetContext();
  const { offset, height, rest } = useOffset(open, onGone);
  const { top, bottom } = useSafeAreaInsets();
  const spoken = useSpokenNames();
  const start = useRef(0);
  const [room, setRoom] = useState(0);
  const [length, setLength] = useState(0);
  const scrolls = length > room + 1;

  const dragged = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.pageY - start.current;
  const release = (event: GestureResponderEvent) => (dragged(event) < height / 4 ? rest() : onClose());
  const drag = {
    onStartShouldSetResponderCapture: ({ nativeEvent }: GestureResponderEvent) => {
      start.current = nativeEvent.pageY;
      return false;
    },
    onMoveShouldSetResponder: (event: GestureResponderEvent) => Math.abs(dragged(event)) > 8,
    onResponderMove: (event: GestureResponderEvent) => offset.setValue(Math.max(dragged(event) > 0 ? dragged(event) : dragged(event) / 3, -stretch)),
    onResponderRelease: release,
    onResponderTerminate: release,
  };

  return (
    <DialogLayer title={spoken('more')} isMenu onClose={onClose} ignoresBackKey>
      <View className="flex-1 justify-end" style={{ pointerEvents: open ? 'auto' : 'none' }}>
        <Animated.View
          style={{ position: 'absolute', inset: 0, opacity: offset.interpolate({ inputRange: [0, height], outputRange: [1, 0], extrapolate: 'clamp' }) }}
        >
          <Pressable accessible={false} tabIndex={-1} className="flex-1 web:cursor-default bg-veil" onPress={onClose} />
        </Animated.View>
        <Animated.View
          style={{ width: '100%', maxWidth: columnWidth, alignSelf: 'center', marginBottom: -stretch, maxHeight: height - top - 24 + stretch, transform: [{ translateY: offset }] }}
          {...(scrolls ? undefined : drag)}
        >
          <View className="web:touch-none shrink rounded-t-[24px] bg-background-primary px-4 shadow-sheet" style={{ paddingBottom: stretch + bottom + 16 }}>
            <View className="items-center py-3" {...drag}>
              <View className="h-1 w-10 rounded-full bg-border" />
            </View>
            <ScrollView
              className="shrink grow-0"
              scrollEnabled={scrolls}
              keyboardShouldPersistTaps="handled"
              onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
              onContentSizeChange={(_width, rowsHeight) => setLength(rowsHeight)}
            >
              {children}
            </ScrollView>
          </View>
        </Animated.View>
      </View>
    </DialogLayer>
  );
}

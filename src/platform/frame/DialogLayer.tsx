import { NavigationContext } from '@react-navigation/native';
import { useContext, useDeferredValue, useEffect, useState, useSyncExternalStore, type ReactNode } from 'react';
import { AccessibilityInfo, Animated, Modal, Platform, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { wantsLessMotion } from './lessMotion';

export interface DialogLayerProps {
  title: string;
  /** Called by Escape, the browser's back button and Android's back key. */
  onClose?: () => void;
  /** Android's back key does nothing. It still works with a screen reader, which can't tap beside the dialog. */
  ignoresBackKey?: boolean;
  fades?: boolean;
  /** In browsers, the first row gets the focus. */
  isMenu?: boolean;
  /** The dialog may open above another one. */
  topmost?: boolean;
  children: ReactNode;
}

const isIos = Platform.OS === 'ios';

/** A push or link may lead to another screen. The dialog of this one is hidden then, and shown again on the way back. */
function useScreenIsOpen() {
  const navigation = useContext(NavigationContext);
  const subscribe = (change: () => void) => {
    const stops = (['focus', 'blur'] as const).map((event) => navigation?.addListener(event, change));
    return () => stops.forEach((stop) => stop?.());
  };
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}

function FadeIn({ children }: { children: ReactNode }) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: wantsLessMotion() ? 0 : 200, useNativeDriver: true }).start();
  }, [opacity]);
  return <Animated.View style={{ flex: 1, opacity }}>{children}</Animated.View>;
}

/**
 * Covers the whole screen. iOS shows one modal at a time, and drops another one that opens while the last still fades away. So on
 * iOS a dialog closes without fading, and the next one waits until it is gone.
 */
export function DialogLayer({ onClose, ignoresBackKey, fades, topmost, children }: DialogLayerProps) {
  const [openedAt] = useState(() => performance.now());
  const isOpen = useScreenIsOpen();
  const isDue = useDeferredValue(isOpen, !isIos);
  const goBack = async () => {
    if (!ignoresBackKey || (await AccessibilityInfo.isScreenReaderEnabled())) onClose?.();
  };
  const content = (
    // The second half of a double tap must not press what has just opened.
    <View style={{ flex: 1 }} onAccessibilityEscape={onClose} onStartShouldSetResponderCapture={() => performance.now() - openedAt < 300}>
      {children}
    </View>
  );
  if (topmost && isIos) return <FullWindowOverlay>{content}</FullWindowOverlay>;
  return (
    <Modal
      visible={isOpen && isDue}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={fades && !isIos ? 'fade' : 'none'}
      onRequestClose={goBack}
    >
      {fades && isIos ? <FadeIn>{content}</FadeIn> : content}
    </Modal>
  );
}

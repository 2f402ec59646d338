import { useState, type ReactNode } from 'react';
import { Modal, Platform, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

export interface DialogLayerProps {
  /** For screen readers. */
  title: string;
  /** Asked to close by Escape, by a browser's back button or by Android's back key. */
  onClose?: () => void;
  /** Android's back key does nothing. */
  ignoresBackKey?: boolean;
  fades?: boolean;
  /** In a browser its first row has the focus at first, not the dialog itself. */
  isMenu?: boolean;
  /** May have to stand above another dialog. */
  topmost?: boolean;
  children: ReactNode;
}

/** Covers the whole screen. iOS presents one modal at a time and would swallow a message about what goes on in it. */
export function DialogLayer({ onClose, ignoresBackKey, fades, topmost, children }: DialogLayerProps) {
  const [openedAt] = useState(() => Date.now());
  const content = (
    // The second half of a double tap isn't meant for what has just appeared.
    <View style={{ flex: 1 }} onStartShouldSetResponderCapture={() => Date.now() - openedAt < 300}>
      {children}
    </View>
  );
  return topmost && Platform.OS === 'ios' ? (
    <FullWindowOverlay>{content}</FullWindowOverlay>
  ) : (
    <Modal visible transparent statusBarTranslucent navigationBarTranslucent animationType={fades ? 'fade' : 'none'} onRequestClose={ignoresBackKey ? undefined : onClose}>
      {content}
    </Modal>
  );
}

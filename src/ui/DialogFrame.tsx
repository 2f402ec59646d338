import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, Keyboard, Platform, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { getConfig } from '@/app/config';
import { AboveKeyboard } from '@/platform/AboveKeyboard';
import { DialogLayer } from '@/platform/DialogLayer';
import { keyboardIsOpen } from '@/platform/keyboard';
import { useSpokenNames } from '@/texts/spokenNames';
import { cn } from './cn';
import { IconButton } from './IconButton';
import { UITextView } from './UITextView';

const { theme, config } = getConfig();
const styles = StyleSheet.create({
  middle: { flex: 1, zIndex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
});

interface Props {
  /** Without one, the dialog names the association. */
  title?: string;
  /** In the title bar's left corner. */
  left?: ReactNode;
  /** Without it there is no close icon. */
  onClose?: () => void;
  closeColor?: string;
  /** A tap beside the card. With the keyboard open, the first one only puts that away. */
  onPressBeside?: () => void;
  onBackKey?: () => void;
  /** In place of the title bar. */
  header?: ReactNode;
  /** Slides in from the top, in place of fading in. */
  dropsIn?: boolean;
  /** May have to stand above another dialog. */
  topmost?: boolean;
  /** Of the card. */
  className?: string;
  children: ReactNode;
}

function useDropIn(dropsIn: boolean) {
  const { height } = useWindowDimensions();
  const [offset] = useState(() => new Animated.Value(dropsIn ? -height : 0));
  useEffect(() => {
    Animated.timing(offset, { toValue: 0, duration: 250, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [offset]);
  return { transform: [{ translateY: offset }] };
}

function TitleBar({ title, left, onClose, closeColor = theme.BUTTON_SECONDARY }: Pick<Props, 'left' | 'onClose' | 'closeColor'> & { title: string }) {
  const spoken = useSpokenNames();
  return (
    <View className="w-full flex-row items-center bg-surface px-1">
      <View className="min-h-field w-touch items-center justify-center">{left}</View>
      <UITextView selectable role="heading" aria-level={2} className="flex-1 py-3 text-center font-heading-bold text-base text-text">
        {title}
      </UITextView>
      <View className="w-touch">
        {onClose && <IconButton icon="close" label={spoken('close')} color={closeColor} onPress={onClose} />}
      </View>
    </View>
  );
}

/** What all dialogs are made of: a card in the middle of the dimmed screen, above the keyboard. Drawn only while it's open. */
export function DialogFrame({ title, onPressBeside, onBackKey, header, dropsIn = false, topmost, className, children, ...titleBar }: Props) {
  const heading = title || config.APP_FULL_NAME || '';
  const transform = useDropIn(dropsIn);
  const putsKeyboardAway = useRef(false);
  const pressIn = () => {
    putsKeyboardAway.current = keyboardIsOpen();
  };
  const press = () => {
    Keyboard.dismiss();
    if (!putsKeyboardAway.current) onPressBeside?.();
  };

  return (
    <DialogLayer title={heading} fades={!dropsIn} topmost={topmost} onBackKey={onBackKey} onEscape={titleBar.onClose ?? onPressBeside}>
      <AboveKeyboard>
        <View className="flex-1 bg-veil">
          <Animated.View style={[styles.middle, transform]}>
            <View accessibilityViewIsModal className={cn('max-h-[90%] w-[90%] overflow-hidden rounded-card bg-background', className)}>
              {header ?? <TitleBar title={heading} {...titleBar} />}
              {children}
            </View>
          </Animated.View>
          <Pressable
            testID="beside"
            accessible={false}
            tabIndex={-1}
            className="absolute inset-0 web:cursor-default"
            onPressIn={pressIn}
            onPress={press}
          />
        </View>
      </AboveKeyboard>
    </DialogLayer>
  );
}

import { useRef, type ReactNode } from 'react';
import { Keyboard, Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { config, theme } from '@/platform/config';
import { AboveKeyboard } from '@/platform/fields/AboveKeyboard';
import { keyboardIsOpen } from '@/platform/fields/keyboard';
import { DialogLayer } from '@/platform/frame/DialogLayer';
import { DropIn } from '@/platform/frame/DropIn';
import { useSpokenNames } from '@/texts/spokenNames';
import { cn } from '@/ui/cn';
import { ErrorBoundary } from '@/ui/frame/ErrorBoundary';
import { failure } from '@/ui/frame/failure';
import { IconButton } from '@/ui/press/IconButton';
import { UITextView } from '@/ui/words/UITextView';
import { ToastHost } from './ToastHost';

interface Props {
  isOpen?: boolean;
  /** Without a title, the dialog shows the association's name. */
  title?: string;
  /** In the left corner of the title bar. */
  left?: ReactNode;
  /** Called by the close icon, a tap beside the card and the way back. With the keyboard open, the first tap only puts that away. */
  onClose?: () => void;
  hasCloseIcon?: boolean;
  closeColor?: string;
  closesBeside?: boolean;
  /** What a tap beside the card does, if not `onClose`. */
  onTapBeside?: () => void;
  ignoresBackKey?: boolean;
  /** What Escape and the browser's back button do, if not `onClose`. */
  onHide?: () => void;
  header?: ReactNode;
  /** The card slides in from the top. Other dialogs fade in. */
  dropsIn?: boolean;
  /** The dialog may open above another one. */
  topmost?: boolean;
  /** The card may grow to this height. Its upper edge then stands high enough from the start. */
  growsTo?: number;
  className?: string;
  children: ReactNode;
}

function TitleBar({ title, left, onClose, hasCloseIcon = true, closeColor = theme.BUTTON_SECONDARY }: Omit<Props, 'children'>) {
  const spoken = useSpokenNames();
  return (
    <View className="w-full flex-row items-center bg-surface px-1">
      <View className="min-h-field w-touch items-center justify-center">{left}</View>
      <UITextView selectable role="heading" aria-level={2} className="flex-1 py-3 text-center font-heading-bold text-base text-text">
        {title}
      </UITextView>
      <View className="w-touch">
        {hasCloseIcon && <IconButton icon="close" label={spoken('close')} color={closeColor} onPress={onClose} />}
      </View>
    </View>
  );
}

function FixedTop({ height, children }: { height: number; children: ReactNode }) {
  const { top } = useSafeAreaInsets();
  return (
    <>
      <View className="pointer-events-none h-28 shrink-[100]" style={{ minHeight: top + 4 }} />
      <View className="pointer-events-box-none w-full shrink items-center" style={{ height }}>{children}</View>
      <View className="pointer-events-none min-h-1 flex-1" />
    </>
  );
}

/** The card of every dialog, in the middle of the dimmed screen and above the keyboard. */
export function DialogFrame({ isOpen = true, title, header, dropsIn = false, topmost, growsTo, closesBeside = true, onTapBeside, ignoresBackKey, onHide, className, children, ...titleBar }: Props) {
  const { onClose } = titleBar;
  const heading = title || config.APP_FULL_NAME;
  const putsKeyboardAway = useRef(false);
  if (!isOpen) return null;

  const pressIn = () => {
    putsKeyboardAway.current = keyboardIsOpen();
  };
  const press = () => {
    Keyboard.dismiss();
    if (closesBeside && !putsKeyboardAway.current) (onTapBeside ?? onClose)?.();
  };

  const card = (
    <View accessibilityViewIsModal className={cn('max-h-[90%] w-[90%] max-w-[540px] overflow-hidden rounded-card bg-background', className)}>
      {header ?? <TitleBar title={heading} {...titleBar} />}
      <ErrorBoundary fallback={failure}>{children}</ErrorBoundary>
    </View>
  );

  return (
    <DialogLayer title={heading} fades={!dropsIn} topmost={topmost} onClose={onHide ?? onClose} ignoresBackKey={ignoresBackKey}>
      <AboveKeyboard>
        <View className="flex-1 bg-veil">
          <DropIn drops={dropsIn}>{growsTo ? <FixedTop height={growsTo}>{card}</FixedTop> : card}</DropIn>
          <Pressable
            testID="beside"
            accessible={false}
            tabIndex={-1}
            className="absolute inset-0 web:cursor-default"
            onPressIn={pressIn}
            onPress={press}
          />
          <ToastHost />
        </View>
      </AboveKeyboard>
    </DialogLayer>
  );
}

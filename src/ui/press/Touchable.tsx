import type { ReactNode } from 'react';
import type { GestureResponderEvent, PressableProps, StyleProp, ViewStyle } from 'react-native';
import { PressArea } from '@/platform/press/PressArea';
import { cn } from '@/ui/cn';
import { useBusyPress } from './useBusyPress';

/** What a screen reader says: the `label`, or the text within the area. */
export type Spoken = { label: string; hasText?: never } | { hasText: true; label?: never };

type Props = Spoken &
  Omit<PressableProps, 'onPress' | 'disabled' | 'style' | 'children'> & {
    /** While the returned promise runs, further presses are ignored. Without `onPress`, the area can't be pressed. */
    onPress?: (event: GestureResponderEvent) => unknown;
    disabled?: boolean;
    /** The press has begun something that still runs elsewhere, such as in a dialog. */
    isBusy?: boolean;
    styles?: StyleProp<ViewStyle>;
    className?: string;
    /** A function is called with whether the press is still running. */
    children?: ReactNode | ((busy: boolean) => ReactNode);
  };

/** A plain area to press, never smaller than a fingertip. For an icon alone there is IconButton. */
export function Touchable({ onPress, disabled = false, isBusy = false, styles, className, label, hasText, children, ...rest }: Props) {
  const { press, busy: isAnswering } = useBusyPress(onPress);
  const busy = isBusy || isAnswering;
  return (
    <PressArea
      role="button"
      {...rest}
      aria-label={label}
      aria-busy={busy}
      disabled={disabled || !onPress}
      onPress={isBusy ? undefined : press}
      className={cn('min-h-touch min-w-touch justify-center active:opacity-60', className)}
      style={styles}
    >
      {typeof children === 'function' ? children(busy) : children}
    </PressArea>
  );
}

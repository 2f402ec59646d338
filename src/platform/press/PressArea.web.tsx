import type { CSSProperties, KeyboardEvent, MouseEvent, ReactNode } from 'react';
import { Pressable, StyleSheet, type GestureResponderEvent, type PressableProps, type ViewStyle } from 'react-native';
import { pressKeys } from './pressKeys';

type Props = Omit<PressableProps, 'children' | 'style'> & { children?: ReactNode; style?: Exclude<PressableProps['style'], (...given: never[]) => unknown> };

/** A button answers the keys itself. A link knows only the first of them. */
function pressByKey(event: KeyboardEvent<HTMLElement>) {
  const { key, target, currentTarget: area } = event;
  if (target !== area || !(key === 'Enter' || (key === ' ' && area.getAttribute('role') !== 'link'))) return;
  event.stopPropagation();
  if (area instanceof HTMLButtonElement) return;
  event.preventDefault();
  if (!event.repeat) area.click();
}

/** A style that says to the browser what it says to the toolkit, such as a colour of its own. */
function asIs(style: ViewStyle) {
  for (const [name, value] of Object.entries(style)) if (name === 'flex' || typeof value === 'object' || !(name in document.body.style)) return false;
  return true;
}

/**
 * The toolkit's own follows each finger and pointer, and draws itself anew at each of their steps. The browser knows a press
 * without that. What is measured, dragged or has a style of the toolkit's kind still takes that one.
 */
export function PressArea(props: Props) {
  const { role, disabled, onPress, className, children, style, onLayout, onLongPress, tabIndex, ...rest } = props;
  const own = style ? StyleSheet.flatten(style) : undefined;
  if (onLayout || onLongPress || (own && !asIs(own))) return <Pressable {...pressKeys} {...props} />;
  const isOff = disabled || undefined;
  const shared = {
    ...(rest as object),
    role,
    'aria-disabled': isOff,
    tabIndex: tabIndex ?? (disabled ? -1 : 0),
    onKeyDown: pressByKey,
    onClick: (event: MouseEvent) => {
      event.stopPropagation(); // the innermost area is the one that was meant
      if (!disabled) onPress?.(event as unknown as GestureResponderEvent);
    },
    className: `plain-view press-area ${className}`,
    style: own as CSSProperties | undefined,
    children,
  };
  return role === 'button' ? <button {...shared} type="button" disabled={isOff} /> : <div {...shared} />;
}

import type { KeyboardEvent, MouseEvent, ReactNode } from 'react';
import { Pressable, type GestureResponderEvent, type PressableProps } from 'react-native';
import inBrowser from 'react-native-web/dist/exports/StyleSheet';
import { pressKeys } from './pressKeys';

type Props = Omit<PressableProps, 'children' | 'style'> & { children?: ReactNode; style?: Exclude<PressableProps['style'], (...given: never[]) => unknown> };

/** Presses an area by Enter, and unless it is a link by the space bar. Buttons do so themselves. */
function pressByKey(event: KeyboardEvent<HTMLElement>) {
  const { key, target, currentTarget: area } = event;
  if (target !== area || !(key === 'Enter' || (key === ' ' && area.getAttribute('role') !== 'link'))) return;
  event.stopPropagation();
  if (area instanceof HTMLButtonElement) return;
  event.preventDefault();
  if (!event.repeat) area.click();
}

/**
 * React Native's own pressable follows each finger and is drawn again at every step, which the browser can do without. It is used only
 * for areas that are measured or long-pressed. An area must not change between the two, or it would lose the focus.
 */
export function PressArea(props: Props) {
  const { role, disabled, onPress, className, children, style, onLayout, onLongPress, tabIndex, ...rest } = props;
  if (onLayout || onLongPress) return <Pressable {...pressKeys} {...props} />;
  const isOff = disabled || undefined;
  const [classes, look] = inBrowser(style);
  const shared = {
    ...(rest as object),
    role,
    'aria-disabled': isOff,
    tabIndex: tabIndex ?? (disabled ? -1 : 0),
    onKeyDown: pressByKey,
    onClick: (event: MouseEvent) => {
      event.stopPropagation(); // only the innermost area was pressed
      if (!disabled) onPress?.(event as unknown as GestureResponderEvent);
    },
    className: `plain-view press-area ${className} ${classes}`,
    style: look ?? undefined,
    children,
  };
  return role === 'button' ? <button {...shared} type="button" disabled={isOff} /> : <div {...shared} />;
}

import { Pressable, type PressableProps } from 'react-native';

interface Props extends PressableProps {
  'aria-pressed'?: boolean;
  'aria-current'?: boolean | 'page';
}

/** Phones know neither "pressed" nor "current". Their screen readers say "selected" instead. */
export const PressArea = ({ 'aria-pressed': isPressed, 'aria-current': isCurrent, ...area }: Props) => (
  <Pressable aria-selected={isPressed ?? (isCurrent ? true : undefined)} {...area} />
);

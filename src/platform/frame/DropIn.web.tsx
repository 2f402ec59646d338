import { View } from 'react-native';
import type { DropInProps } from './DropIn';
import { wantsLessMotion } from './lessMotion';

const middle = 'pointer-events-box-none z-[1] flex-1 items-center justify-center';

const drop = (view: View | null) => {
  if (view instanceof HTMLElement && !wantsLessMotion()) view.animate([{ transform: 'translateY(-100%)' }, { transform: 'none' }], { duration: 250, easing: 'ease-out' });
};

export const DropIn = ({ drops, children }: DropInProps) =>
  drops ? <View ref={drop} className={middle}>{children}</View> : <View className={middle}>{children}</View>;

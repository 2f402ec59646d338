import { View, type ViewProps } from 'react-native';
import { wantsLessMotion } from './lessMotion';

const drop = (view: View | null) => {
  if (view instanceof HTMLElement && !wantsLessMotion()) view.animate([{ transform: 'translateY(-100%)' }, { transform: 'none' }], { duration: 250, easing: 'ease-out' });
};

/** The browser moves it itself, without the toolkit for animations. */
export const DropIn = ({ drops, ...view }: ViewProps & { drops: boolean }) => <View ref={drops ? drop : undefined} {...view} />;

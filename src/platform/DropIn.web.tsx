import { View, type ViewProps } from 'react-native';

const drop = (view: View | null) => {
  if (view instanceof HTMLElement) view.animate([{ transform: 'translateY(-100%)' }, { transform: 'none' }], { duration: 250, easing: 'ease-out' });
};

/** The browser moves it itself, without the toolkit for animations. */
export const DropIn = ({ drops, ...view }: ViewProps & { drops: boolean }) => <View ref={drops ? drop : undefined} {...view} />;

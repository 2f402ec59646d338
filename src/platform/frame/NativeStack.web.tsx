import { createNavigatorFactory, StackRouter, useNavigationBuilder } from '@react-navigation/native';
import type { NativeStackNavigatorProps } from '@react-navigation/native-stack';
import { View } from 'react-native';
import { ScreenLayer } from './ScreenLayer';

/** Shows the last screen. The others stay as they were left, out of reach. */
function StackView({ initialRouteName, children, screenLayout }: NativeStackNavigatorProps) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, { initialRouteName, children, screenLayout });
  return render(
    <View className="flex-1">
      {state.routes.map(({ key }, place) => (
        <ScreenLayer key={key} isShown={place === state.index}>
          {descriptors[key]?.render()}
        </ScreenLayer>
      ))}
    </View>,
  );
}

export const NativeStack = createNavigatorFactory(StackView)();

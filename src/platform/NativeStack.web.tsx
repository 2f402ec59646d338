import { createNavigatorFactory, StackRouter, useNavigationBuilder } from '@react-navigation/native';
import type { NativeStackNavigatorProps } from '@react-navigation/native-stack';
import { View } from 'react-native';

/** The last screen is shown. The others stay as they were left, out of sight and reach. */
function StackView({ initialRouteName, children, screenLayout }: NativeStackNavigatorProps) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, { initialRouteName, children, screenLayout });
  return render(
    <View className="flex-1">
      {state.routes.map(({ key }, place) => (
        <View key={key} className={place === state.index ? 'flex-1' : 'hidden'}>
          {descriptors[key]?.render()}
        </View>
      ))}
    </View>,
  );
}

export const NativeStack = createNavigatorFactory(StackView)();

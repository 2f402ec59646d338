import { StatusBar } from 'expo-status-bar';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export function StatusBarComponent() {
  const { top } = useSafeAreaInsets();
  return (
    <View className="absolute inset-x-0 top-0 z-[100] bg-button-icon" style={{ height: top }}>
      <StatusBar style="light" />
    </View>
  );
}

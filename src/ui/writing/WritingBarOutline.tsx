import { View } from 'react-native';

/** Holds the place of a `WritingBar` whose script is still on its way. */
export const WritingBarOutline = () => (
  <View className="w-full flex-row items-center gap-1 border-t border-surface bg-background px-2 py-2">
    <View className="w-touch" />
    <View className="h-field flex-1 rounded-card border border-border bg-background-primary" />
    <View className="h-touch w-touch rounded-full bg-surface" />
  </View>
);

import { View } from 'react-native';

/** Stands in for a `WritingBar` until its script is there. */
export const WritingBarOutline = () => (
  <View className="w-full flex-row items-center gap-1 border-t border-surface bg-background px-2 py-2">
    <View className="w-touch" />
    <View className="h-field flex-1 rounded-card border border-border bg-background-primary" />
    <View className="h-touch w-touch rounded-full bg-surface" />
  </View>
);

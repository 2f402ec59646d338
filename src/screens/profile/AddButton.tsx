import { View } from 'react-native';
import { theme } from '@/platform/config';
import { useSpokenNames } from '@/texts/spokenNames';
import { IconButton } from '@/ui/press/IconButton';

/** Adds an entry to the list above it. A screen reader hears `to`, the name of the list. */
export function AddButton({ to, onPress, disabled }: { to: string; onPress: () => void; disabled?: boolean }) {
  const spoken = useSpokenNames();
  return (
    <View className="items-center">
      <View className="absolute inset-x-0 top-1/2 h-px bg-icon-background" />
      <IconButton icon="plus-circle" size={36} color={theme.BUTTON_PRIMARY} label={`${spoken('add')}: ${to}`} onPress={onPress} disabled={disabled} className="bg-background" />
    </View>
  );
}

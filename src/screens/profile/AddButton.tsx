import { View } from 'react-native';
import { getConfig } from '@/platform/config';
import { useSpokenNames } from '@/texts/spokenNames';
import { IconButton } from '@/ui/press/IconButton';

/** Appends an entry to the list above it. `to` is what the list holds, for a screen reader. */
export function AddButton({ to, onPress, disabled }: { to: string; onPress: () => void; disabled?: boolean }) {
  const spoken = useSpokenNames();
  return (
    <View className="items-center">
      <View className="absolute inset-x-0 top-1/2 h-px bg-icon-background" />
      <IconButton icon="plus-circle" size={36} color={getConfig().theme.BUTTON_PRIMARY} label={`${spoken('add')}: ${to}`} onPress={onPress} disabled={disabled} className="bg-background" />
    </View>
  );
}

import { View } from 'react-native';
import { theme } from '@/platform/config';
import { Icon } from '@/ui/icons/Icon';

/** The padlock above password forms. */
export const IconUI = () => (
  <View className="mb-[15px] h-[70px] w-[70px] items-center justify-center rounded-full border border-border bg-background-primary">
    <Icon name="lock-outline" size={30} color={theme.ICON_PRIMARY} />
  </View>
);

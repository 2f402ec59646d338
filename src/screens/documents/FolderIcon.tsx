import { View } from 'react-native';
import { theme } from '@/platform/config';
import { Icon } from '@/ui/icons/Icon';

export const FolderIcon = ({ isPrivate, size = 40 }: { isPrivate?: boolean; size?: number }) => (
  <View>
    <Icon name="folder-outline" size={size} color={theme.BUTTON_ICON} />
    {isPrivate && (
      <View className="absolute bottom-0 right-0 rounded-full bg-background">
        <Icon name="lock-open-outline" size={size / 2} color={theme.BUTTON_ICON} />
      </View>
    )}
  </View>
);

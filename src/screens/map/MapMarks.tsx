import { Text, View } from 'react-native';
import { theme } from '@/platform/config';
import { Picture } from '@/platform/pictures/Picture';
import { imagePath } from '@/ui/files/imagePath';
import { Icon } from '@/ui/icons/Icon';
import type { EntryPin } from './mapEntries';

export function CustomMarker({ pin: { entry }, onDrawn }: { pin: EntryPin; onDrawn: () => void }) {
  const isMember = Boolean(entry.fullName);
  const photo = imagePath(undefined, entry.photo)?.uri;
  return (
    <View className="h-16 w-[70px] overflow-hidden" onLayout={isMember && photo ? undefined : onDrawn}>
      <Icon name="map-marker" size={70} color={isMember ? theme.ACTIVE_INPUT : theme.BUTTON_SECONDARY} />
      {isMember && (
        <View className="absolute left-[15px] top-2 h-10 w-10 items-center justify-center overflow-hidden rounded-full border-2 border-active bg-icon-background">
          <Icon name="account" size={30} color={theme.ICON_BORDER} />
          {photo && <Picture address={photo} onLoad={onDrawn} onError={onDrawn} />}
        </View>
      )}
    </View>
  );
}

export const ClusterMark = ({ count, onDrawn }: { count: number; onDrawn: () => void }) => (
  <View aria-hidden className="h-12 w-12 items-center justify-center rounded-full border-[3px] border-white bg-active shadow-card" onLayout={onDrawn}>
    <Text className="font-bold text-base text-white">{count}</Text>
  </View>
);

export const LabelBubble = ({ text }: { text: string }) => (
  <View className="items-center pb-2">
    <View className="h-[65px] w-[150px] items-center justify-center rounded-tile border border-border bg-background px-2 shadow-card">
      <Text numberOfLines={2} className="text-center font-medium text-sm text-active">{text}</Text>
    </View>
    <View className="-mt-[7px] h-3 w-3 rotate-45 border-b border-r border-border bg-background" />
  </View>
);

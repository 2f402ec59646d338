import type { ReactNode } from 'react';
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '@/ui/press/Touchable';
import { Avatar } from './Avatar';

interface Props {
  image?: string;
  name: string;
  zorvName?: string;
  description?: string;
  /** Stands beside what `onPress` covers. */
  rightBlock?: ReactNode;
  onPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** A member in a list. */
export const UserListItem = ({ image, name, zorvName, description, rightBlock, onPress, style }: Props) => (
  <View className="w-full flex-row items-center justify-between px-4 py-2" style={style}>
    <Touchable hasText onPress={onPress} className="max-w-[70%] shrink flex-row items-center justify-start">
      <Avatar image={image} />
      <View className="ml-3 shrink">
        <Text numberOfLines={1} className="font-bold text-base text-text">{name}</Text>
        {zorvName ? <Text numberOfLines={1} className="font-regular text-sm text-muted">{zorvName}</Text> : null}
        {description ? <Text numberOfLines={1} className="font-regular text-sm text-muted">{description}</Text> : null}
      </View>
    </Touchable>
    <View className="items-center justify-center">{rightBlock}</View>
  </View>
);

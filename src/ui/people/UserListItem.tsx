import type { ReactNode } from 'react';
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { imagePath } from '@/ui/files/imagePath';
import { Badge } from '@/ui/press/Badge';
import { Touchable } from '@/ui/press/Touchable';
import { Avatar } from './Avatar';
import { leftToRight } from './fullName';

interface Props {
  name: string;
  photo?: string;
  /** Stands in brackets behind the name. */
  status?: string;
  /** Stand below the name. Empty ones are left out. */
  lines?: readonly ReactNode[];
  /** The number of unseen things from this member. */
  badge?: number;
  /** A chevron or a word at the right. A tap on it opens the row. */
  sign?: ReactNode;
  /** Buttons at the right that don't belong to the row's own tap. */
  rightBlock?: ReactNode;
  onPress?: () => unknown;
  /** Cuts each text at the end of its line. */
  oneLine?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function UserListItem({ name, photo, status, lines = [], badge, sign, rightBlock, onPress, oneLine, style }: Props) {
  const numberOfLines = oneLine ? 1 : undefined;
  const content = (
    <>
      <View>
        <Avatar image={imagePath(undefined, photo)?.uri} size={60} />
        <Badge count={badge} className="absolute -left-1 -top-1" />
      </View>
      <View className="ml-3 flex-1">
        <Text selectable numberOfLines={numberOfLines} className="font-bold text-base text-text" style={leftToRight}>{status ? `${name} (${status})` : name}</Text>
        {lines.filter(Boolean).map((line, place) => (
          <Text key={place} numberOfLines={numberOfLines} className="font-regular text-sm text-muted">{line}</Text>
        ))}
      </View>
      {sign}
    </>
  );
  const area = 'flex-1 flex-row items-center justify-start py-2';

  return (
    <View className="w-full flex-row items-center gap-2 px-4" style={style}>
      {onPress ? <Touchable hasText onPress={onPress} className={area}>{content}</Touchable> : <View className={area}>{content}</View>}
      {rightBlock}
    </View>
  );
}

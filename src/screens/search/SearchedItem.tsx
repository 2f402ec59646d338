import { Text, View } from 'react-native';
import type { SharedCategory } from '@/api/search';
import { PictureOr } from '@/ui/files/PictureOr';
import { Touchable } from '@/ui/press/Touchable';
import { formatString } from '@/ui/words/formatString';
import { CategoryPicture } from './CategoryPicture';

const circle = 'min-h-[34px] min-w-[34px] items-center justify-center overflow-hidden rounded-full bg-icon-background web:overflow-visible';

interface Props {
  category: SharedCategory;
  title?: string;
  count?: number;
  photo?: string;
  onPress?: () => unknown;
}

/** A shared value. One without a name isn't shown. */
export function SearchedItem({ category, title, count = 0, photo, onPress }: Props) {
  if (!title) return null;
  return (
    <Touchable hasText onPress={onPress} className="w-full flex-row items-center justify-start gap-3 px-4 py-2">
      <View className={`${circle} border-2 border-border`}>
        <PictureOr address={photo}><CategoryPicture category={category} /></PictureOr>
      </View>
      <Text numberOfLines={2} className="flex-1 font-heading-bold text-base text-touchable">{formatString(60, title)}</Text>
      <View className={circle}>
        <Text className="px-1 font-regular text-xs text-text">{count}</Text>
      </View>
    </Touchable>
  );
}

import { useState } from 'react';
import { Text, View } from 'react-native';
import type { FoundZorvel, SharedCategory } from '@/api/search';
import { Picture } from '@/platform/pictures/Picture';
import { Touchable } from '@/ui/press/Touchable';
import { formatString } from '@/ui/words/formatString';
import { CategoryPicture } from './CategoryPicture';

const circle = 'min-h-[34px] min-w-[34px] items-center justify-center overflow-hidden rounded-full bg-icon-background web:overflow-visible';

/** The first photo, in its small version if there is one. */
function addressOf(photo: FoundZorvel['photo']) {
  const first = Array.isArray(photo) ? photo[0] : photo;
  return typeof first === 'object' ? (first.thumb ?? first.url) : first;
}

interface Props {
  category: SharedCategory;
  title?: string;
  count?: number;
  photo?: FoundZorvel['photo'];
  onPress?: () => unknown;
}

/** A shared value. One without a name isn't shown. */
export function SearchedItem({ category, title, count = 0, photo, onPress }: Props) {
  const address = addressOf(photo);
  const [missing, setMissing] = useState<string>();
  if (!title) return null;
  return (
    <Touchable hasText onPress={onPress} className="w-full flex-row items-center justify-start gap-3 px-4 py-2">
      <View className={`${circle} border-2 border-border`}>
        {address && address !== missing ? <Picture address={address} onError={() => setMissing(address)} /> : <CategoryPicture category={category} />}
      </View>
      <Text numberOfLines={2} className="flex-1 font-heading-bold text-base text-touchable">{formatString(60, title)}</Text>
      <View className={circle}>
        <Text className="px-1 font-regular text-xs text-text">{count}</Text>
      </View>
    </Touchable>
  );
}

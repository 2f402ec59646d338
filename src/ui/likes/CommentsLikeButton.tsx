import { Text, View } from 'react-native';
import { theme } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { useSpokenNames } from '@/texts/spokenNames';
import { cn } from '@/ui/cn';
import { Touchable } from '@/ui/press/Touchable';
import { LikeThumbIcon } from './LikeThumbIcon';

interface Props {
  liked: boolean;
  count: number;
  likeHandler: () => void;
  showModalHandler: () => void;
  /** Colours the thumb also without a like. */
  tinted?: boolean;
}

export function CommentsLikeButton({ liked, count, likeHandler, showModalHandler, tinted = false }: Props) {
  const { global } = useLanguage();
  const spoken = useSpokenNames();
  return (
    <View className="flex-row">
      <Touchable
        label={spoken('like')}
        aria-pressed={liked}
        onPress={likeHandler}
        className={cn('items-center rounded-l-full pl-1', liked || tinted ? 'bg-tint' : 'bg-background-primary')}
      >
        <LikeThumbIcon color={liked ? theme.BUTTON_PRIMARY : undefined} stroke={theme.BUTTON_PRIMARY} />
      </Touchable>
      <Touchable
        label={global.likesCount(count)}
        disabled={count === 0}
        onPress={showModalHandler}
        className={cn('items-center rounded-r-full pr-1', count > 0 ? 'bg-tint' : 'bg-background-primary')}
      >
        <Text className="font-medium text-sm text-button">{count}</Text>
      </Touchable>
    </View>
  );
}

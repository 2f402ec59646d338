import { Suspense, useState } from 'react';
import { Text, View } from 'react-native';
import type { PostRecord } from '@/api/PostRecord';
import { navigationService } from '@/navigation/navigationService';
import { getConfig } from '@/platform/config';
import { selectCommonState } from '@/state/common';
import { showResponse } from '@/state/response';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectIsGuest } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';
import { restrictionTexts } from '@/texts/restrictionTexts';
import { useSpokenNames } from '@/texts/spokenNames';
import { cn } from '@/ui/cn';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import { useCustomNavigation } from '@/ui/frame/useCustomNavigation';
import { Touchable } from '@/ui/press/Touchable';
import { LikeThumbIcon } from './LikeThumbIcon';
import { usePostLike } from './usePostLike';

const { theme } = getConfig();
const tint = { backgroundColor: `${theme.TOUCHABLE_PRIMARY}30` };

const PostLikesModal = lazyScreen(async () => (await import('./PostLikesModal')).PostLikesModal);

interface Props {
  post: PostRecord;
  kreiseId?: string;
}

export function PostToolbar({ post, kreiseId }: Props) {
  const language = useLanguage();
  const spoken = useSpokenNames();
  const dispatch = useAppDispatch();
  const isGuest = useAppSelector(selectIsGuest);
  const { restrictions } = useAppSelector(selectCommonState);
  const { customNavigate, canNavigate } = useCustomNavigation();
  const { liked, count, likePostHandler } = usePostLike(post);
  const [likersOpen, setLikersOpen] = useState(false);

  const openLikesModal = () => {
    if (isGuest) dispatch(showResponse({ message: restrictionTexts(language, restrictions).likes }));
    else setLikersOpen(true);
  };
  const toComments = () => customNavigate('Comments', { post, kreiseId, backRoute: navigationService.here() });

  return (
    <View className="flex-row items-center justify-between px-4">
      <View className="flex-row">
        <Touchable label={spoken('like')} aria-pressed={liked} onPress={likePostHandler} className="items-center rounded-l-full pl-1" styles={tint}>
          <LikeThumbIcon color={liked ? theme.BUTTON_PRIMARY : undefined} stroke={theme.BUTTON_PRIMARY} />
        </Touchable>
        <Touchable
          label={language.global.likesCount(count)}
          enabled={count > 0}
          onPress={openLikesModal}
          className={cn('items-center rounded-r-full pr-1', count === 0 && 'bg-background-primary')}
          styles={count > 0 ? tint : undefined}
        >
          <Text className="font-medium text-sm text-button">{count}</Text>
        </Touchable>
      </View>
      {canNavigate('Comments') && (
        <Touchable hasText onPress={toComments} className="rounded-full px-4" styles={tint}>
          <Text className="font-medium text-sm text-button">
            {language.post.comment} ({post.commentsAndRepliesCount ?? 0})
          </Text>
        </Touchable>
      )}
      {likersOpen && (
        <Suspense>
          <PostLikesModal post={post} modalTitle={`Likes (${count})`} modalHandler={() => setLikersOpen(false)} />
        </Suspense>
      )}
    </View>
  );
}

import { Text, View } from 'react-native';
import type { PostRecord } from '@/api/PostRecord';
import { navigationService } from '@/navigation/navigationService';
import { useLanguage } from '@/texts/LanguageContext';
import { useCustomNavigation } from '@/ui/frame/useCustomNavigation';
import { Likes } from '@/ui/likes/Likes';
import { Touchable } from '@/ui/press/Touchable';

export function PostToolbar({ post }: { post: PostRecord }) {
  const { post: texts } = useLanguage();
  const { customNavigate, canNavigate } = useCustomNavigation();
  const toComments = () => customNavigate('Comments', { postId: post._id, backRoute: navigationService.here() });

  return (
    <View className="flex-row items-center justify-between px-4">
      <Likes kind="post" record={post} tinted />
      {canNavigate('Comments') && (
        <Touchable hasText onPress={toComments} className="rounded-full bg-tint px-4">
          <Text className="font-medium text-sm text-button">
            {texts.comment} ({post.commentsAndRepliesCount ?? 0})
          </Text>
        </Touchable>
      )}
    </View>
  );
}

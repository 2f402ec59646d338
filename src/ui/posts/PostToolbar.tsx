import { Text, View } from 'react-native';
import type { PostRecord } from '@/api/PostRecord';
import { navigationService } from '@/navigation/navigationService';
import { getConfig } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { useCustomNavigation } from '@/ui/frame/useCustomNavigation';
import { Likes } from '@/ui/likes/Likes';
import { Touchable } from '@/ui/press/Touchable';

const { theme } = getConfig();
const tint = { backgroundColor: `${theme.TOUCHABLE_PRIMARY}30` };

export function PostToolbar({ post }: { post: PostRecord }) {
  const { post: texts } = useLanguage();
  const { customNavigate, canNavigate } = useCustomNavigation();
  const toComments = () => customNavigate('Comments', { postId: post._id, backRoute: navigationService.here() });

  return (
    <View className="flex-row items-center justify-between px-4">
      <Likes kind="post" record={post} tinted />
      {canNavigate('Comments') && (
        <Touchable hasText onPress={toComments} className="rounded-full px-4" styles={tint}>
          <Text className="font-medium text-sm text-button">
            {texts.comment} ({post.commentsAndRepliesCount ?? 0})
          </Text>
        </Touchable>
      )}
    </View>
  );
}

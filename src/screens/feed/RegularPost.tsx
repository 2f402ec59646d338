import { View } from 'react-native';
import type { PostRecord } from '@/api/PostRecord';
import { PostContent } from './PostContent';
import { PostToolbar } from './PostToolbar';

interface Props {
  post: PostRecord;
  kreiseId?: string;
  collapsed: boolean;
  setCollapsed: (collapsed: boolean) => void;
  isOwner: boolean;
}

export function RegularPost({ post, kreiseId }: Props) {
  return (
    <View className="gap-3">
      {post.content ? (
        <View className="px-4">
          <PostContent post={post} />
        </View>
      ) : null}
      <View className="px-4">
        <PostToolbar post={post} kreiseId={kreiseId} />
      </View>
    </View>
  );
}

import { View } from 'react-native';
import type { PostRecord } from '@/api/PostRecord';
import { AttachmentsGallery } from '@/ui/files/AttachmentsGallery';
import { Polls } from '@/ui/polls/Polls';
import { CollapsedPost } from './CollapsedPost';
import { PostContent } from './PostContent';
import { PostToolbar } from './PostToolbar';

interface Props {
  post: PostRecord;
  collapsed: boolean;
  setCollapsed: (collapsed: boolean) => void;
  isOwner: boolean;
}

export function RegularPost({ post, collapsed, setCollapsed, isOwner }: Props) {
  return (
    <>
      {post.content ? (
        <View className="px-4">
          <CollapsedPost type="text" collapsed={collapsed} handleCollapse={() => setCollapsed(false)}>
            <PostContent post={post} />
          </CollapsedPost>
        </View>
      ) : null}
      <Polls type="post" record={post} isOwner={isOwner} />
      <AttachmentsGallery documents={post.documents} videos={post.videos} images={post.images} />
      <PostToolbar post={post} />
    </>
  );
}

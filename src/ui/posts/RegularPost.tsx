import { View } from 'react-native';
import type { PostRecord } from '@/api/PostRecord';
import { AttachmentsGallery } from '@/ui/files/AttachmentsGallery';
import { SurveyPost } from '@/ui/polls/SurveyPost';
import { SurveyPostOld } from '@/ui/polls/SurveyPostOld';
import { CollapsedPost } from './CollapsedPost';
import { PostContent } from './PostContent';
import { PostToolbar } from './PostToolbar';

interface Props {
  post: PostRecord;
  kreiseId?: string;
  collapsed: boolean;
  setCollapsed: (collapsed: boolean) => void;
  isOwner: boolean;
}

export function RegularPost({ post, kreiseId, collapsed, setCollapsed, isOwner }: Props) {
  const [question] = post.questions ?? [];
  return (
    <>
      {post.content ? (
        <View className="px-4">
          <CollapsedPost type="text" collapsed={collapsed} handleCollapse={() => setCollapsed(false)}>
            <PostContent post={post} />
          </CollapsedPost>
        </View>
      ) : null}
      {question?.text ? (
        <View className="px-4">
          <SurveyPost question={question} postId={post._id} type="post" showProgress isOwner={isOwner} />
        </View>
      ) : null}
      {post.survey?.length ? (
        <View className="px-4">
          <SurveyPostOld postId={post._id} type="post" content={post.surveyQuestion} survey={post.survey} multiAnswer={post.multiAnswer} />
        </View>
      ) : null}
      <AttachmentsGallery documents={post.documents} videos={post.videos} images={post.images} />
      <PostToolbar post={post} kreiseId={kreiseId} />
    </>
  );
}

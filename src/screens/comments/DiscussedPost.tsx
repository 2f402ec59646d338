import { Suspense } from 'react';
import { View } from 'react-native';
import type { PostRecord } from '@/api/PostRecord';
import { circleOf } from '@/state/news/feed';
import { useLanguage } from '@/texts/LanguageContext';
import { AttachmentsGallery } from '@/ui/files/AttachmentsGallery';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import { Likes } from '@/ui/likes/Likes';
import { ReportButton } from '@/ui/people/ReportButton';
import { Polls } from '@/ui/polls/Polls';
import { PostContent } from '@/ui/posts/PostContent';
import { Sender } from '@/ui/posts/Sender';

const HtmlPost = lazyScreen(async () => (await import('@/ui/words/HtmlPost')).HtmlPost);

export function DiscussedPost({ post }: { post: PostRecord }) {
  const { post: texts } = useLanguage();
  const { sender, content, createdAt, lastCommentedAt, commentsCount, kreise_name, isEmailPost } = post;
  const isCommented = Boolean(commentsCount && lastCommentedAt);

  return (
    <View className="gap-3 pb-3">
      <Sender
        sender={sender}
        date={isCommented ? lastCommentedAt : createdAt}
        dateLabel={isCommented ? texts.commented : undefined}
        kreiseName={kreise_name}
        kreiseId={circleOf(post)}
      />
      {isEmailPost ? (
        <View className="px-4">
          <Suspense>
            <HtmlPost html={content ?? ''} scrollEnabled zoomEnabled />
          </Suspense>
        </View>
      ) : (
        <>
          {content ? <View className="px-4"><PostContent post={post} /></View> : null}
          <Polls type="post" record={post} />
        </>
      )}
      <AttachmentsGallery documents={post.documents} videos={post.videos} images={post.images} />
      <View className="flex-row items-center gap-2 px-4">
        <Likes kind="post" record={post} titleOf={() => 'Post Likes'} />
        <ReportButton user={sender} />
      </View>
    </View>
  );
}

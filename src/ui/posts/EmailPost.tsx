import { Suspense } from 'react';
import { View } from 'react-native';
import type { PostRecord } from '@/api/PostRecord';
import { AttachmentsGallery } from '@/ui/files/AttachmentsGallery';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import { LinkPreview } from '@/ui/words/LinkPreview';
import { openLink } from '@/ui/words/openLink';
import { CollapsedPost } from './CollapsedPost';
import { PostToolbar } from './PostToolbar';
import { previewedLink } from './previewedLink';

const HtmlPost = lazyScreen(async () => (await import('@/ui/words/HtmlPost')).HtmlPost);

interface Props {
  post: PostRecord;
  collapsed: boolean;
  setCollapsed: (collapsed: boolean) => void;
}

/** A post that came as an e-mail. */
export function EmailPost({ post, collapsed, setCollapsed }: Props) {
  const { content = '', documents, videos, images } = post;
  const link = previewedLink(post);
  const readOn = () => setCollapsed(false);
  return (
    <>
      {content ? (
        <View className="gap-3 px-4">
          {link && (
            <View className="px-2.5 py-[5px]">
              <LinkPreview url={link} handleOpenLink={openLink} />
            </View>
          )}
          <CollapsedPost type="html" minHeight={200} collapsed={collapsed} handleCollapse={readOn}>
            <Suspense>
              <HtmlPost html={content} scrollEnabled={!collapsed} zoomEnabled={!collapsed} onPlaceLink={readOn} />
            </Suspense>
          </CollapsedPost>
        </View>
      ) : null}
      <AttachmentsGallery documents={documents} videos={videos} images={images} />
      <PostToolbar post={post} />
    </>
  );
}

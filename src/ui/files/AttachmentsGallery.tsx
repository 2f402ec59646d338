import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { AttachmentRecord } from '@/api/AttachmentRecord';
import { cn } from '@/ui/cn';
import { DocumentsGallery } from './DocumentsGallery';
import { ImageGallery } from './ImageGallery';
import type { MediaSize } from './mediaSizes';
import { VideoPlayer } from './VideoPlayer';

interface Props {
  images?: AttachmentRecord[];
  videos?: AttachmentRecord[];
  documents?: AttachmentRecord[];
  children?: ReactNode;
  size?: MediaSize;
  flexDirection?: 'col' | 'row';
  showAsAttachment?: boolean;
}

export const AttachmentsGallery = ({ images, videos = [], documents, children, flexDirection = 'col', ...look }: Props) => {
  const { size = 'lg', showAsAttachment } = look;
  if (!children && !images?.length && !videos.length && !documents?.length) return null; // an empty view would leave a gap between its neighbours
  return (
    <View className={cn('w-full justify-between', flexDirection === 'row' && 'flex-row', showAsAttachment && 'gap-5')}>
      <ImageGallery images={images} size={size} showAsAttachment={showAsAttachment} />
      {videos.map((video, index) => (
        <View key={index} className="mb-px">
          <VideoPlayer video={video} size={size} showAsAttachment={showAsAttachment} />
        </View>
      ))}
      <DocumentsGallery documents={documents} size={size} showAsAttachment={showAsAttachment} />
      {children}
    </View>
  );
};

import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { View } from 'react-native';
import type { AttachmentRecord } from '@/api/AttachmentRecord';
import { getS3Link } from '@/api/privateFiles';
import { queryClient } from '@/api/queryClient';
import { Picture } from '@/platform/pictures/Picture';
import type { ChatAttachments } from '@/state/chat/chatActions';
import { useSpokenNames } from '@/texts/spokenNames';
import { AttachmentsGallery } from '@/ui/files/AttachmentsGallery';
import { LightboxView } from '@/ui/files/LightboxView';
import { Touchable } from '@/ui/press/Touchable';

const perRow = 3;

/** Private files are stored by their key, which is no address. */
const isBare = ({ url }: AttachmentRecord) => (url ? !url.includes('http') : false);

/** The database returns a list whose first entries are missing as a record. */
const listOf = (files: AttachmentRecord[] = []) => Object.values(files);

const withAddresses = (files: AttachmentRecord[]) =>
  Promise.all(files.map(async (file) => (isBare(file) ? { ...file, url: await getS3Link(file.url ?? '') } : file)));

/** Most messages have no files, and need no query. */
export function MessageAttachments({ attachments = {} }: { attachments?: ChatAttachments }) {
  const [images, videos, documents] = [listOf(attachments.images), listOf(attachments.videos), listOf(attachments.documents)];
  const files = [...images, ...videos, ...documents];
  return files.length > 0 ? <Files attachments={{ images, videos, documents }} isReady={!files.some(isBare)} /> : null;
}

function Files({ attachments, isReady }: { attachments: Required<ChatAttachments>; isReady: boolean }) {
  const { data } = useQuery({
    queryKey: ['message files', attachments],
    queryFn: async () => ({
      images: await withAddresses(attachments.images),
      videos: await withAddresses(attachments.videos),
      documents: await withAddresses(attachments.documents),
    }),
    initialData: isReady ? attachments : undefined,
    staleTime: Infinity,
  }, queryClient);
  if (!data) return null;
  return (
    <View className="w-[276px] max-w-full gap-1 overflow-hidden rounded-card">
      <AttachmentsGallery videos={data.videos} />
      <ImagesPreview images={data.images} />
      <AttachmentsGallery documents={data.documents} />
    </View>
  );
}

function ImagesPreview({ images }: { images: AttachmentRecord[] }) {
  const spoken = useSpokenNames();
  const [opened, setOpened] = useState<number>();
  const pictures = images.flatMap((image) => (image.url ? [{ ...image, uri: image.url }] : []));
  const rows = Array.from({ length: Math.ceil(pictures.length / perRow) }, (_, row) => pictures.slice(row * perRow, (row + 1) * perRow));
  return (
    <>
      {rows.map((row, rowIndex) => (
        <View key={rowIndex} className="h-[100px] flex-row gap-px">
          {row.map(({ uri, thumb }, place) => {
            const index = rowIndex * perRow + place;
            return (
              <Touchable key={index} label={`${spoken('picture')} ${index + 1}/${pictures.length}`} onPress={() => setOpened(index)} className="flex-1 overflow-hidden">
                <Picture address={uri} small={thumb} width={276 / row.length} />
              </Touchable>
            );
          })}
        </View>
      ))}
      <LightboxView images={pictures} imageIdx={opened} showImage={opened !== undefined} showImageHandler={() => setOpened(undefined)} />
    </>
  );
}

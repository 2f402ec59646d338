import { Suspense, useState, type ReactNode } from 'react';
import { Text, View } from 'react-native';
import type { AttachmentRecord } from '@/api/AttachmentRecord';
import { VideoPreview } from '@/platform/pictures/VideoPreview';
import type { MediaKind } from '@/state/media/media';
import { useSpokenNames } from '@/texts/spokenNames';
import { cn } from '@/ui/cn';
import { AttachmentImage } from './AttachmentImage';
import { DeleteButton } from './DeleteButton';
import { isURIEncoded } from './isURIEncoded';
import { TileSpinner } from './TileSpinner';

interface FileProps {
  owner: string;
  file: AttachmentRecord;
  i: number;
}

const twoDigits = (number: number) => String(number).padStart(2, '0');
const videoLength = (seconds: number) => `${twoDigits(Math.floor(seconds / 60) % 60)}:${twoDigits(Math.floor(seconds) % 60)}`;

const typeOf = ({ mimetype }: AttachmentRecord) => (mimetype?.includes('pdf') ? 'document' : 'file');

const Video = ({ file, onLoad }: { file: AttachmentRecord; onLoad?: (seconds: number) => void }) => (
  <Suspense>
    <VideoPreview address={file.renderUrl ?? isURIEncoded(file.url ?? '')} onLoad={onLoad} />
  </Suspense>
);

const Badge = ({ className, children }: { className: string; children: ReactNode }) => (
  <Text className={cn('absolute bottom-0.5 right-0.5 rounded bg-background px-1 font-regular text-xs', className)}>{children}</Text>
);

const Tile = ({ file, className, children }: { file: AttachmentRecord; className?: string; children: ReactNode }) => (
  <View className={cn('h-20 items-center justify-center overflow-hidden rounded-[5px] bg-[#ccc]', className)}>
    {children}
    <TileSpinner isLoading={!file.url} />
  </View>
);

export function ColumnImage({ owner, file, i }: FileProps) {
  const spoken = useSpokenNames();
  return (
    <View className="h-[90px] p-[5px]">
      <Tile file={file}>
        <AttachmentImage file={file} type="image" />
        <Badge className="text-active">{i + 1}</Badge>
      </Tile>
      <DeleteButton owner={owner} type="images" i={i} name={`${spoken('picture')} ${i + 1}`} />
    </View>
  );
}

export function ColumnVideo({ owner, file, i }: FileProps) {
  const [seconds, setSeconds] = useState<number>();
  return (
    <View className="h-[90px] w-1/3 p-[5px]">
      <Tile file={file}>
        <Video file={file} onLoad={setSeconds} />
        {seconds !== undefined && <Badge className="text-button-icon">{videoLength(seconds)}</Badge>}
      </Tile>
      <DeleteButton owner={owner} type="videos" i={i} name={file.fileName ?? 'Video'} />
    </View>
  );
}

export const ColumnDocument = ({ owner, file, i }: FileProps) => (
  <View className="h-[98px] w-1/3 p-[5px]">
    <Tile file={file} className="h-auto flex-1">
      <AttachmentImage file={file} type={typeOf(file)} />
    </Tile>
    <Text numberOfLines={2} className="text-center font-regular text-[0.625rem] leading-[0.75rem] text-text">{file.fileName}</Text>
    <DeleteButton owner={owner} type="documents" i={i} name={file.fileName ?? 'PDF'} />
  </View>
);

export const RowAttachment = ({ owner, file, i, type }: FileProps & { type: MediaKind }) => (
  <View className="mb-[11px] w-full flex-row items-center gap-3">
    <Tile file={file} className="h-10 w-10 bg-background">
      {type === 'videos' ? <Video file={file} /> : <AttachmentImage file={file} type={type === 'images' ? 'image' : typeOf(file)} />}
    </Tile>
    <Text numberOfLines={2} className="flex-1 font-regular text-xs text-text">{file.fileName}</Text>
    <DeleteButton owner={owner} type={type} i={i} name={file.fileName ?? String(i + 1)} className="relative items-center justify-center" />
  </View>
);

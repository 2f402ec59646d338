import { Suspense, useState } from 'react';
import { Text, View } from 'react-native';
import type { AttachmentRecord } from '@/api/AttachmentRecord';
import { VideoPreview } from '@/platform/VideoPreview';
import type { MediaKind } from '@/state/media/media';
import { AttachmentImage } from './AttachmentImage';
import { DeleteButton } from './DeleteButton';
import { TileSpinner } from './TileSpinner';

interface TileProps {
  owner: string;
  file: AttachmentRecord;
  /** Its place in its list, from 0. */
  i: number;
}

const box = 'items-center justify-center overflow-hidden rounded-[5px] bg-[#ccc]';
const badge = 'absolute bottom-1 right-1 rounded bg-background px-1';
const typeOf = ({ mimetype }: AttachmentRecord) => (mimetype?.includes('pdf') ? 'document' : 'file');

/** Minutes and seconds within the hour. */
export const videoLength = (seconds: number) => {
  const whole = Math.floor(seconds);
  return [Math.floor(whole / 60) % 60, whole % 60].map((part) => String(part).padStart(2, '0')).join(':');
};

export const ColumnImage = ({ owner, file, i }: TileProps) => (
  <View className="h-20 p-[5px]">
    <View className={`${box} flex-1`}>
      <AttachmentImage file={file} type="image" />
    </View>
    <Text className={`${badge} font-regular text-xs text-active`}>{i + 1}</Text>
    <TileSpinner isLoading={!file.url} />
    <DeleteButton owner={owner} type="images" i={i} />
  </View>
);

export function ColumnVideo({ owner, file, i }: TileProps) {
  const [seconds, setSeconds] = useState<number>();
  return (
    <View className="h-20 p-[5px]">
      <View className={`${box} flex-1`}>
        <Suspense>
          <VideoPreview address={file.renderUrl ?? file.url ?? ''} onLoad={setSeconds} />
        </Suspense>
      </View>
      {seconds !== undefined && <Text className={`${badge} font-regular text-xs text-button-icon`}>{videoLength(seconds)}</Text>}
      <TileSpinner isLoading={!file.url} />
      <DeleteButton owner={owner} type="videos" i={i} />
    </View>
  );
}

export const ColumnDocument = ({ owner, file, i }: TileProps) => (
  <View className="h-[98px] p-[5px]">
    <View className={`${box} flex-1`}>
      <AttachmentImage file={file} type={typeOf(file)} />
    </View>
    <Text numberOfLines={2} className="text-center font-regular text-[10px] leading-[13px] text-text">{file.fileName}</Text>
    <TileSpinner isLoading={!file.url} />
    <DeleteButton owner={owner} type="documents" i={i} name={file.fileName} />
  </View>
);

/** One line for a file of any kind. */
export const RowAttachment = ({ owner, file, i, kind }: TileProps & { kind: MediaKind }) => (
  <View className="min-h-touch w-full flex-row items-center gap-3">
    <View className="h-10 w-10 items-center justify-center overflow-hidden rounded-[5px]">
      {kind === 'videos' ? (
        <Suspense>
          <VideoPreview address={file.renderUrl ?? file.url ?? ''} />
        </Suspense>
      ) : (
        <AttachmentImage file={file} type={kind === 'images' ? 'image' : typeOf(file)} />
      )}
      <TileSpinner isLoading={!file.url} />
    </View>
    <Text numberOfLines={2} className="flex-1 pr-touch font-regular text-xs text-text">{file.fileName}</Text>
    <DeleteButton owner={owner} type={kind} i={i} name={file.fileName} />
  </View>
);

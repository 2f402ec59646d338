import { Suspense, useState } from 'react';
import { ActivityIndicator, Text, View } from 'react-native';
import type { AttachmentRecord } from '@/api/AttachmentRecord';
import { theme } from '@/platform/config';
import { Picture } from '@/platform/pictures/Picture';
import { VideoSurface } from '@/platform/pictures/VideoSurface';
import { useSpokenNames } from '@/texts/spokenNames';
import { cn } from '@/ui/cn';
import { learnOnce } from '@/ui/frame/learnOnce';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/press/Touchable';
import { DownloadButton } from './DownloadButton';
import { isURIEncoded } from './isURIEncoded';
import { mediaBox, type MediaSize } from './mediaSizes';

interface Props {
  video: AttachmentRecord;
  size?: MediaSize;
  showAsAttachment?: boolean;
}

async function askFileSize(address: string) {
  const { ok, headers } = await fetch(address, { method: 'HEAD' });
  return ok ? Number(headers.get('Content-Length')) || 0 : 0;
}

/** In bytes, or 0 where the file host doesn't tell. */
const { useFact: useFileSize } = learnOnce(askFileSize);

const inMegabytes = (bytes: number) => `${Math.round(bytes / 10 ** 4) / 100}MB`;

interface PosterProps extends Required<Props> {
  address: string;
  loading: boolean;
  onPress: () => void;
}

function Poster({ video, address, size, showAsAttachment, loading, onPress }: PosterProps) {
  const spoken = useSpokenNames();
  const bytes = useFileSize(address);
  const isLarge = size === 'lg';
  const name = `${spoken('playVideo')} ${bytes ? inMegabytes(bytes) : ''}`;
  return (
    <Touchable
      label={name.trim()}
      onPress={onPress}
      className={cn('items-center overflow-hidden', showAsAttachment ? 'h-20 w-20 rounded-[30px] bg-surface' : 'absolute inset-0 bg-black')}
    >
      {video.thumb ? <Picture address={video.thumb} /> : null}
      {!showAsAttachment && (
        <View className="aspect-square h-1/2 items-center justify-center rounded-full bg-button">
          {loading ? (
            <ActivityIndicator size="large" color={theme.BUTTON_LIGHT} />
          ) : (
            <Icon name="arrow-down" size={isLarge ? 36 : 18} color={theme.BUTTON_LIGHT} />
          )}
          <Text className={cn('font-regular text-button-light', isLarge ? 'text-base' : 'text-[0.625rem]')}>
            {bytes === undefined ? ' ' : inMegabytes(bytes)}
          </Text>
        </View>
      )}
    </Touchable>
  );
}

function Player({ video, address, size = 'lg', showAsAttachment = false }: Props & { address: string }) {
  const [state, setState] = useState<'idle' | 'loading' | 'ready' | 'failed'>('idle');
  const isTried = state === 'ready' || state === 'failed'; // another app may be able to play it
  return (
    <View
      className={cn('overflow-hidden', showAsAttachment ? 'h-20 w-full' : 'bg-black')}
      style={showAsAttachment ? undefined : mediaBox(size)}
    >
      {(state === 'loading' || state === 'ready') && (
        <View className={cn('h-full', showAsAttachment ? 'absolute w-20' : 'w-full')}>
          <Suspense>
            <VideoSurface
              address={isURIEncoded(address)}
              opensFullScreen={size !== 'lg' || showAsAttachment}
              onReady={() => setState('ready')}
              onFail={() => setState('failed')}
            />
          </Suspense>
        </View>
      )}
      {state !== 'ready' && (
        <Poster
          video={video}
          address={address}
          size={size}
          showAsAttachment={showAsAttachment}
          loading={state === 'loading'}
          onPress={() => setState('loading')}
        />
      )}
      {isTried && !showAsAttachment && <DownloadButton {...video} url={address} />}
    </View>
  );
}

/** Until it is tapped, a video loads nothing but its size. */
export const VideoPlayer = (props: Props) => (props.video.url ? <Player key={props.video.url} address={props.video.url} {...props} /> : null);

/*
 * Shows pictures over the whole screen in a pager that is loaded on first use, below a bar with a
 * download and a close button. The outer component mounts the inner one only while it is open and
 * has pictures, so each opening starts with fresh state. The pager reports the picture it has
 * reached, and the bar follows it to offer the right file.
 */
import { Suspense, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { AttachmentRecord } from '@/api/AttachmentRecord';
import { theme } from '@/platform/config';
import { DialogLayer } from '@/platform/frame/DialogLayer';
import { useSpokenNames } from '@/texts/spokenNames';
import { ErrorBoundary } from '@/ui/frame/ErrorBoundary';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import { Loader } from '@/ui/frame/Loader';
import { Icon } from '@/ui/icons/Icon';
import { IconButton } from '@/ui/press/IconButton';
import { DownloadButton } from './DownloadButton';

const PicturePager = lazyScreen(async () => (await import('@/platform/pictures/PicturePager')).PicturePager);

/**
 * One element for two waits: for the pager's code and, inside the pager, for a picture. `missing`
 * is shared in the same way between a failed pager and a failed picture.
 */
const loading = <Loader isLoading color={theme.BUTTON_LIGHT} />;
const missing = (
  <View className="h-full w-full items-center justify-center">
    <Icon name="image-off-outline" size={64} color={theme.BUTTON_LIGHT} />
  </View>
);
/**
 * Undoes the download button's absolute place in the corner and its background, so that it sits in
 * the bar's row.
 */
const inBar = { position: 'relative', top: 0, right: 0, backgroundColor: 'transparent' } as const;

export interface LightboxImage extends AttachmentRecord {
  uri: string;
}

interface Props {
  images: LightboxImage[];
  showImage: boolean;
  showImageHandler: () => void;
  imageIdx?: number;
  canDownloadImage?: boolean;
}

function OpenLightbox({ images, showImageHandler: close, imageIdx = 0, canDownloadImage = true }: Omit<Props, 'showImage'>) {
  const spoken = useSpokenNames();
  const { top } = useSafeAreaInsets();
  // `imageIdx` counts only at mounting. A later change of it moves neither the bar nor this index.
  const [index, setIndex] = useState(imageIdx);
  const [openedAt] = useState(() => performance.now());
  /** The second half of a double tap must not close the picture that the first half has opened. */
  const closeByTouch = () => {
    // A touch 300 ms after the opening is ignored, one after 900 ms closes. The close button and
    // the dialog's own closing call `close` directly and work at once.
    if (performance.now() - openedAt > 800) close();
  };
  // Undefined if the list has become shorter than the index, hence the `?.` in the bar below.
  const current = images[index];
  const pictures = images.map(({ uri }, place) => ({ uri, label: `${spoken('picture')} ${place + 1}/${images.length}` }));

  // The bar stands outside the error boundary, so the lightbox can be closed even if the pager
  // fails. The key on the download button gives each file a button with its own state, instead of
  // carrying one over from the picture before.
  return (
    <DialogLayer title={spoken('picture')} fades onClose={close}>
      <View accessibilityViewIsModal className="flex-1 bg-black">
        <ErrorBoundary fallback={() => missing}>
          <Suspense fallback={loading}>
            <PicturePager pictures={pictures} firstIndex={imageIdx} onIndexChange={setIndex} onClose={closeByTouch} loading={loading} missing={missing} />
          </Suspense>
        </ErrorBoundary>
        <View className="absolute inset-x-0 top-0 flex-row items-start justify-between bg-black/60 px-3 pb-3" style={{ paddingTop: top + 12 }}>
          {canDownloadImage && current?.url ? (
            <DownloadButton key={current.url} {...current} url={current.url} beforeOpen={close} btnStyle={inBar} />
          ) : (
            <View />
          )}
          <IconButton icon="close" size={32} label={spoken('close')} color={theme.BACKGROUND} onPress={close} />
        </View>
      </View>
    </DialogLayer>
  );
}

/** Pictures over the whole screen. A swipe leads to the next one. */
export const LightboxView = ({ showImage, images, ...rest }: Props) =>
  showImage && images.length > 0 ? <OpenLightbox images={images} {...rest} /> : null;

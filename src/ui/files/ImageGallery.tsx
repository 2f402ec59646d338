/*
 * Shows the pictures of a post as a list of attachments, as one large picture or as a grid, and
 * opens the pressed one in a lightbox. Records are first reduced to those with an address, and
 * that reduced list feeds the layouts, the preloading and the lightbox alike. The state is an
 * index into it, undefined while the lightbox is closed.
 */
import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import type { AttachmentRecord } from '@/api/AttachmentRecord';
import { Picture } from '@/platform/pictures/Picture';
import { preloadPictures } from '@/platform/pictures/preloadPictures';
import { useSpokenNames } from '@/texts/spokenNames';
import { Touchable } from '@/ui/press/Touchable';
import { AutoSizingImage } from './AutoSizingImage';
import { ImageGrid } from './ImageGrid';
import { postImagePath } from './imagePath';
import { LightboxView, type LightboxImage } from './LightboxView';
import { mediaBox, type MediaSize } from './mediaSizes';

interface Props {
  images?: AttachmentRecord[];
  size: MediaSize;
  showAsAttachment?: boolean;
}

/** A picture has no address while it is uploaded. */
const shownOf = (images: AttachmentRecord[]) =>
  images.flatMap((image): LightboxImage[] => {
    const source = postImagePath('full', image.url);
    // The record is spread last, so its own fields win over those of the same name in `source`.
    return source ? [{ ...source, ...image }] : [];
  });

/** Loads the large pictures ahead, once the row has been on the screen for a moment: others aren't worth the member's data volume. */
function usePreloading(images: LightboxImage[]) {
  // The array is new on each render and would restart the timer every time. The joined text stays
  // equal as long as the addresses do. A single picture needs no preloading, as the layout for one
  // picture already loads its full address.
  const addresses = images.length > 1 ? images.map(({ uri }) => uri).join('\n') : '';
  useEffect(() => {
    if (!addresses) return;
    const timer = setTimeout(() => preloadPictures(addresses.split('\n')), 1000);
    // Leaving the screen or getting other addresses within the second cancels the loading.
    return () => clearTimeout(timer);
  }, [addresses]);
}

export function ImageGallery({ images = [], size, showAsAttachment = false }: Props) {
  const spoken = useSpokenNames();
  const [opened, setOpened] = useState<number>();
  // Indexes count in `shown`, not in `images`: if the first of two records has no address, the
  // second one has index 0. Give the layouts and the lightbox the same list, or a press opens the
  // wrong picture.
  const shown = shownOf(images);
  const [first] = shown;
  usePreloading(shown);

  if (!first) return null;
  return (
    <>
      {showAsAttachment && (
        <View className="w-full gap-5">
          {shown.map(({ uri, thumb, fileName }, index) => (
            <Touchable key={index} label={`${spoken('picture')} ${fileName ?? ''}`} onPress={() => setOpened(index)} className="flex-row items-center gap-4">
              <View className="h-20 w-20 overflow-hidden rounded-tile bg-surface">
                <Picture address={thumb ?? uri} />
              </View>
              <Text className="flex-1 font-regular text-sm text-text">{fileName}</Text>
            </Touchable>
          ))}
        </View>
      )}
      {!showAsAttachment && shown.length === 1 && (
        <Touchable label={spoken('picture')} onPress={() => setOpened(0)} className="w-full">
          <AutoSizingImage address={first.uri} width={mediaBox(size).width} />
        </Touchable>
      )}
      {!showAsAttachment && shown.length > 1 && (
        <View style={mediaBox(size)}>
          <ImageGrid images={shown} onPress={setOpened} />
        </View>
      )}
      <LightboxView images={shown} imageIdx={opened} showImage={opened !== undefined} showImageHandler={() => setOpened(undefined)} />
    </>
  );
}

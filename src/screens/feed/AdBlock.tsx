import { useEffect } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import type { AdRecord } from '@/api/PostRecord';
import { Picture } from '@/platform/pictures/Picture';
import { putAdsRequest } from '@/state/ads/adsActions';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { postImagePath } from '@/ui/files/imagePath';
import { usePictureSize } from '@/ui/files/pictureSizes';
import { Touchable } from '@/ui/press/Touchable';
import { openLink } from '@/ui/words/openLink';

const highest = 200;

function useImageHeight(address: string) {
  const { width: screen } = useWindowDimensions();
  const size = usePictureSize(address);
  if (!size) return highest;
  const isWide = size.height < size.width;
  return Math.min(isWide ? (size.height / size.width) * 0.95 * screen : size.height, highest);
}

const AdPicture = ({ address }: { address: string }) => (
  <View style={{ height: useImageHeight(address) }}>
    <Picture address={address} keeps="all" />
  </View>
);

export function AdBlock({ item }: { item: AdRecord }) {
  const { post } = useLanguage();
  const dispatch = useAppDispatch();
  const image = postImagePath('full', item.photo)?.uri;

  useEffect(() => {
    if (item._id) dispatch(putAdsRequest(item._id, 'display'));
  }, [dispatch, item._id]);

  const open = async () => {
    if (!item.url) return;
    dispatch(putAdsRequest(item._id, 'click'));
    await openLink(item.url);
  };

  return (
    <Touchable hasText role={item.url ? 'link' : undefined} disabled={!item.url} onPress={open} className="mb-2 overflow-hidden rounded-card bg-background pb-3">
      <Text className="mb-2 self-start rounded-br-tile bg-add px-4 py-1 font-regular text-xs text-background">{post.adTitle}</Text>
      {image && <AdPicture address={image} />}
    </Touchable>
  );
}

import { Text, View } from 'react-native';
import { Picture } from '@/platform/pictures/Picture';
import { useSpokenNames } from '@/texts/spokenNames';
import { IconButton } from '@/ui/press/IconButton';
import { Touchable } from '@/ui/press/Touchable';
import { useLinkInfo } from './useLinkInfo';

type Props = { url: string } & (
  | { row?: false; handleOpenLink: (address: string) => unknown; handleCloseLink?: never }
  /** Above a message that is being typed. */
  | { row: true; handleCloseLink: () => void; handleOpenLink?: never }
);

const frame = 'rounded-[10px] border border-surface bg-white p-[5px]';

/** Shows the title and picture of the page behind a link, once they are known. */
export function LinkPreview({ url, row, handleOpenLink, handleCloseLink }: Props) {
  const spoken = useSpokenNames();
  const data = useLinkInfo(url);
  if (!data) return null;
  const { image, title, description } = data;

  if (row) {
    return (
      <View className={`${frame} mx-1 flex-row items-center gap-2`}>
        {image && <View className="h-20 w-20"><Picture address={image} keeps="all" /></View>}
        <View className="flex-1">
          {title && <Text numberOfLines={2} className="font-bold text-xs text-text">{title}</Text>}
          <Text numberOfLines={1} className="font-regular text-xs text-[#007aff]">{url}</Text>
        </View>
        <IconButton icon="close" size={20} label={spoken('close')} onPress={handleCloseLink} />
      </View>
    );
  }
  return (
    <Touchable hasText role="link" onPress={() => handleOpenLink(url)} className={`${frame} -mx-2.5 max-h-80 justify-start overflow-hidden`}>
      {image && <View className="h-[150px] overflow-hidden rounded-lg"><Picture address={image} keeps="all" /></View>}
      {title && <Text className="font-bold text-xs text-text">{title}</Text>}
      {description && <Text numberOfLines={2} className="font-regular text-[0.625rem] text-[#555]">{description}</Text>}
    </Touchable>
  );
}

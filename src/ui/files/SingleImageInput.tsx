/*
 * Draws a button for choosing a picture and, below it, a box with the chosen one. The picture and
 * its progress are read from the shared media state under `owner`; choosing is left to the
 * parent's `onPress`, and the delete button works on the same `owner`.
 */
import { Text, View } from 'react-native';
import { theme } from '@/platform/config';
import { isUploading } from '@/state/media/media';
import { useMedia } from '@/state/media/useMedia';
import { useSpokenNames } from '@/texts/spokenNames';
import { cn } from '@/ui/cn';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/press/Touchable';
import { AttachmentImage } from './AttachmentImage';
import { DeleteButton } from './DeleteButton';
import { TileSpinner } from './TileSpinner';

interface Props {
  owner: string;
  addLabel?: string;
  editLabel?: string;
  /**
   * Only switches the button to `editLabel`. It isn't drawn in the box.
   */
  editImage?: string;
  onPress: () => void;
}

/** A field for one picture, which is shown until the next one is stored. */
export function SingleImageInput({ owner, addLabel = '', editLabel = '', editImage, onPress }: Props) {
  const media = useMedia(owner);
  const loading = isUploading(media);
  // Only the first picture counts, which is why the delete button below gets index 0.
  const [image] = media.images;
  const spoken = useSpokenNames();
  // While loading, the button changes its colours but can still be pressed. The placeholder icon
  // needs neither picture nor upload, and the spinner needs both. The "30" is appended as the
  // alpha digits of a hex colour, so `ICON_BORDER` has to be written with six digits.
  return (
    <View className="w-full gap-3">
      <Touchable hasText onPress={onPress} className={cn('min-h-field w-full items-center rounded-field px-5 py-2', loading ? 'bg-[#ccc]' : 'bg-button')}>
        <Text className={cn('text-center font-medium text-sm', loading ? 'text-text' : 'text-background')}>{image || editImage ? editLabel : addLabel}</Text>
      </Touchable>
      <View className="h-[180px] w-full items-center justify-center rounded-[20px] border border-border" style={{ backgroundColor: `${theme.ICON_BORDER}30` }}>
        {image && <DeleteButton owner={owner} type="images" i={0} name={spoken('picture')} />}
        <View className="h-32 w-[188px] items-center justify-center">
          {image ? <AttachmentImage file={image} type="image" /> : !loading && <Icon name="image-outline" size={64} color={theme.ICON_BORDER} />}
        </View>
        <TileSpinner isLoading={loading && image !== undefined} />
      </View>
    </View>
  );
}

import { View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import { Picture } from '@/platform/pictures/Picture';
import { usePictureSize } from './pictureSizes';

interface Props {
  address: string;
  width?: DimensionValue;
  /** The height until the picture's proportions are known. */
  defaultHeight?: number;
  style?: StyleProp<ViewStyle>;
}

/** A picture in its own proportions. A very tall one shows its middle. */
export function AutoSizingImage({ address, width = '100%', defaultHeight = 300, style }: Props) {
  const size = usePictureSize(address);
  const height = size ? { aspectRatio: size.width / size.height, maxHeight: 600 } : { height: defaultHeight };
  return (
    <View className="overflow-hidden bg-background-primary" style={[{ width }, height, style]}>
      <Picture address={address} />
    </View>
  );
}

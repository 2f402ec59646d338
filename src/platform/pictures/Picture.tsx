import { Image } from 'expo-image';
import { PixelRatio, StyleSheet } from 'react-native';
import { secured } from './secured';

export interface PictureProps {
  address: string;
  /** The same picture, 400 pixels wide. */
  small?: string;
  /** The width on the screen, in points. The small picture is loaded where it is sharp enough. */
  width?: number;
  /** The part that stays visible if the picture has another shape. */
  keeps?: 'middle' | 'top' | 'all';
  onLoad?: () => void;
  onError?: () => void;
}

/** Fills its parent. Screen readers skip it: the parent names what it shows. */
export const Picture = ({ address, small, width = Infinity, keeps = 'middle', onLoad, onError }: PictureProps) => {
  const source = secured(small && width * PixelRatio.get() <= 400 ? small : address);
  return (
    <Image
      source={source}
      recyclingKey={source}
      contentFit={keeps === 'all' ? 'contain' : 'cover'}
      contentPosition={keeps === 'top' ? 'top' : 'center'}
      accessible={false}
      onLoad={onLoad}
      onError={onError}
      style={StyleSheet.absoluteFill}
    />
  );
};

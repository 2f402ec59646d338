import { Image } from 'expo-image';
import { PixelRatio, StyleSheet } from 'react-native';
import { secured } from './secured';

export interface PictureProps {
  address: string;
  /** The same picture, 400 pixels wide. */
  small?: string;
  /** How wide it is shown, in points. Where `small` is sharp enough, that one is loaded. */
  width?: number;
  /** What stays in sight if the shape differs. */
  keeps?: 'middle' | 'top' | 'all';
  onLoad?: () => void;
  onError?: () => void;
}

/** Fills its parent. It says nothing to a screen reader: what is around it does. */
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

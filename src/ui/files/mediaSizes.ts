import { Dimensions } from 'react-native';
import { columnWidth } from '@/platform/frame/columnWidth';

/** "lg" is the whole width of a post. */
export type MediaSize = 'xs' | 'sm' | 'lg';

const width = Math.min(Dimensions.get('window').width, columnWidth);

export const mediaWidth: Record<MediaSize, number> = { xs: width * 0.28, sm: 180, lg: width };
export const mediaHeight: Record<MediaSize, number> = { xs: width * 0.28, sm: 180, lg: width * 0.5625 };

/** Keeps its proportions when the window changes. */
export const mediaBox = (size: MediaSize) => ({
  width: size === 'lg' ? ('100%' as const) : mediaWidth[size],
  aspectRatio: mediaWidth[size] / mediaHeight[size],
});

import { Image, type ImageStyle } from 'expo-image';
import { useRef, useState, type ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Gallery, type GalleryRefType, type SwipeDirection } from 'react-native-zoom-toolkit';
import { secured } from './secured';
import { fitInside, type Point, type Size } from './zoom';

export interface PagerPicture {
  uri: string;
  label: string;
}

export interface PicturePagerProps {
  pictures: PagerPicture[];
  firstIndex: number;
  onIndexChange: (index: number) => void;
  onClose: () => void;
  /** Stands in for a picture that is being loaded. `missing` does for one that can't be. */
  loading: ReactNode;
  missing: ReactNode;
}

/** Phones keep no more pixels of a picture than its view has. This view is twice as large as it looks, so that a zoomed photo is sharp. */
const sharp: ImageStyle = { position: 'absolute', width: '200%', height: '200%', transformOrigin: 'top left', transform: [{ scale: 0.5 }] };

function WholePicture({ uri, loading, missing }: PagerPicture & Pick<PicturePagerProps, 'loading' | 'missing'>) {
  const screen = useWindowDimensions();
  const [size, setSize] = useState<Size>();
  const [isMissing, setIsMissing] = useState(false);
  return (
    <View style={size ? fitInside(size, screen) : screen}>
      {!size && (isMissing ? missing : loading)}
      <Image
        source={secured(uri)}
        contentFit="contain"
        style={sharp}
        onLoad={({ source }) => setSize(source)}
        onError={() => setIsMissing(true)}
      />
    </View>
  );
}

/** Pictures to swipe through. Two fingers or a double tap zoom; a flick up or down, or a tap beside the picture, closes. */
export function PicturePager({ pictures, firstIndex, onIndexChange, onClose, loading, missing }: PicturePagerProps) {
  const gallery = useRef<GalleryRefType>(null);
  const [index, setIndex] = useState(firstIndex);

  const change = (next: number) => {
    setIndex(next);
    onIndexChange(next);
  };
  const isZoomed = () => (gallery.current?.getState().scale ?? 1) > 1;
  const tap = ({ x, y }: Point) => {
    const { containerSize: frame, childSize: picture } = gallery.current?.getState() ?? {};
    if (!frame || !picture || isZoomed()) return;
    if (Math.abs(x - frame.width / 2) > picture.width / 2 || Math.abs(y - frame.height / 2) > picture.height / 2) onClose();
  };
  const flick = (direction: SwipeDirection) => {
    if ((direction === 'up' || direction === 'down') && !isZoomed()) onClose();
  };

  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <View
        accessible
        accessibilityRole="adjustable"
        aria-label={pictures[index]?.label}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) => gallery.current?.setIndex(index + (nativeEvent.actionName === 'increment' ? 1 : -1))}
        style={{ flex: 1 }}
      >
        <Gallery
          ref={gallery}
          data={pictures}
          initialIndex={firstIndex}
          renderItem={(picture) => <WholePicture {...picture} loading={loading} missing={missing} />}
          tapOnEdgeToItem={false}
          onIndexChange={change}
          onTap={tap}
          onSwipe={flick}
        />
      </View>
    </GestureHandlerRootView>
  );
}

import { useEffect, type RefObject } from 'react';
import { Pressable, useWindowDimensions, type View } from 'react-native';
import { openThings } from './TapFrame';

export interface TapBesideProps {
  of: RefObject<View | null>;
  onTap: () => void;
}

/**
 * While something is open, a tap beside it only closes it. Stands beside the open thing, which lies above it: text fields
 * answer to a finger before the frame of the app can take the tap.
 */
export function TapBeside({ of, onTap }: TapBesideProps) {
  const { width } = useWindowDimensions();
  useEffect(() => {
    const thing = { area: of, close: onTap };
    openThings.add(thing);
    return () => {
      openThings.delete(thing);
    };
  }, [of, onTap]);

  return (
    <Pressable
      accessible={false}
      onPress={onTap}
      style={{ position: 'absolute', zIndex: 1, top: -800, left: -100, width: width + 200, height: 10000 }}
    />
  );
}

import { useEffect, type RefObject } from 'react';
import { Pressable, useWindowDimensions, type View } from 'react-native';
import { openThings } from './TapFrame';

export interface TapBesideProps {
  of: RefObject<View | null>;
  onTap: () => void;
}

/**
 * While something is open, a tap beside it only closes it. On phones this lies between the open thing and the screen, since text fields
 * react to a finger before `TapFrame` can catch the tap.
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

import { useEffect, useState } from 'react';
import { Animated, useWindowDimensions, type ViewProps } from 'react-native';
import { wantsLessMotion } from './lessMotion';

interface Props extends ViewProps {
  /** Else it's there at once. */
  drops: boolean;
}

/** Comes in from the top of the screen. */
export function DropIn({ drops, style, ...view }: Props) {
  const { height } = useWindowDimensions();
  const [offset] = useState(() => new Animated.Value(drops ? -height : 0));
  useEffect(() => {
    Animated.timing(offset, { toValue: 0, duration: wantsLessMotion() ? 0 : 250, useNativeDriver: true }).start();
  }, [offset]);
  return <Animated.View {...view} style={[style, { transform: [{ translateY: offset }] }]} />;
}

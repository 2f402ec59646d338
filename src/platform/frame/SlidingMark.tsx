import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { wantsLessMotion } from './lessMotion';

export interface SlidingMarkProps {
  count: number;
  index: number;
  color?: string;
}

/** Marks one of several fields, and slides to another one. */
export function SlidingMark({ count, index, color }: SlidingMarkProps) {
  const [width, setWidth] = useState(0);
  const [place] = useState(() => new Animated.Value(index));
  useEffect(() => {
    if (wantsLessMotion()) place.setValue(index);
    else Animated.spring(place, { toValue: index, stiffness: 360, damping: 200, mass: 1, useNativeDriver: true }).start();
  }, [place, index]);
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={{ position: 'absolute', top: 0, bottom: 0, left: 0, width: `${100 / count}%`, borderRadius: 10, backgroundColor: color, transform: [{ translateX: Animated.multiply(place, width) }] }}
    />
  );
}

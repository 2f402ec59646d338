import { useEffect, useState, type ReactNode } from 'react';
import { Animated, useWindowDimensions } from 'react-native';
import { wantsLessMotion } from './lessMotion';

export interface DropInProps {
  drops: boolean;
  children: ReactNode;
}

const middle = { flex: 1, zIndex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' } as const;

/** Stands in the middle of the screen. Taps beside it reach what lies below. */
export function DropIn({ drops, children }: DropInProps) {
  const { height } = useWindowDimensions();
  const [offset] = useState(() => new Animated.Value(drops ? -height : 0));
  useEffect(() => {
    Animated.timing(offset, { toValue: 0, duration: wantsLessMotion() ? 0 : 250, useNativeDriver: true }).start();
  }, [offset]);
  return <Animated.View style={[middle, { transform: [{ translateY: offset }] }]}>{children}</Animated.View>;
}

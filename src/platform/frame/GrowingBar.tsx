import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { wantsLessMotion } from './lessMotion';

export interface GrowingBarProps {
  /** In percent of the parent's width. */
  share: number;
  color?: string;
}

/** Fills a part of its parent, and grows or shrinks when `share` changes. */
export function GrowingBar({ share, color }: GrowingBarProps) {
  const [length] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const growth = Animated.timing(length, { toValue: share / 100, duration: wantsLessMotion() ? 0 : 500, useNativeDriver: true });
    growth.start();
    return () => growth.stop();
  }, [length, share]);
  return <Animated.View style={{ height: '100%', backgroundColor: color, transformOrigin: 'left', transform: [{ scaleX: length }] }} />;
}

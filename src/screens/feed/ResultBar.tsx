import { useEffect, useState } from 'react';
import { Animated, Platform, View } from 'react-native';

interface Props {
  /** In percent of the whole width. */
  share: number;
  color?: string;
  height: number;
}

/** Grows to its length, and on to the next one. */
export function ResultBar({ share, color, height }: Props) {
  const [length] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const growth = Animated.timing(length, { toValue: share / 100, duration: 500, useNativeDriver: Platform.OS !== 'web' });
    growth.start();
    return () => growth.stop();
  }, [length, share]);

  return (
    <View className="w-full overflow-hidden rounded-full bg-[#cccccc60]" style={{ height }}>
      <Animated.View style={{ height, backgroundColor: color, transformOrigin: 'left', transform: [{ scaleX: length }] }} />
    </View>
  );
}

import { useEffect, useState } from 'react';
import { Animated, Platform, View, type ViewProps } from 'react-native';

interface Props extends ViewProps {
  shown: boolean;
}

/** Fades in and out. What stands below it moves at once: nothing may move under a finger later. */
export function Fade({ shown, ...rest }: Props) {
  const [there, setThere] = useState(shown);
  const [opacity] = useState(() => new Animated.Value(0));
  if (shown && !there) setThere(true);

  useEffect(() => {
    const fading = Animated.timing(opacity, { toValue: shown ? 1 : 0, duration: shown ? 200 : 150, useNativeDriver: Platform.OS !== 'web' });
    fading.start(({ finished }) => {
      if (finished && !shown) setThere(false);
    });
    return () => fading.stop();
  }, [shown, opacity]);

  return there ? (
    <Animated.View style={[{ opacity, zIndex: 50 }, !shown && { height: 0, pointerEvents: 'none' }]}>
      <View {...rest} />
    </Animated.View>
  ) : null;
}

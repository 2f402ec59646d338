import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StatusBarComponent } from './StatusBarComponent';

interface Props {
  children?: ReactNode;
  headerComponent?: ReactElement;
  background?: string;
}

/** The frame of a screen, which leaves room for the clock, the camera and the home bar. */
export function Layout({ children, headerComponent, background }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View role="main" className="flex-1 bg-surface" style={{ paddingTop: top }}>
      <StatusBarComponent />
      {headerComponent}
      <View className="flex-1 bg-background-primary" style={{ paddingBottom: bottom }}>
        <View className="flex-1 bg-background" style={background ? { backgroundColor: background } : undefined}>
          {children}
        </View>
      </View>
    </View>
  );
}

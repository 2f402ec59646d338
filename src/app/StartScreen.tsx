/*
 * Splits the screen into two equal halves, with the logo centred in the upper one and the children
 * at the bottom of the lower one. The logo keeps its place whether or not there are children.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { EditionLogo } from '@/platform/pictures/EditionLogo';
import { StatusBarComponent } from '@/ui/frame/StatusBarComponent';

export const StartScreen = ({ children }: { children?: ReactNode }) => (
  <View className="flex-1 bg-background">
    <StatusBarComponent />
    <View className="flex-1 items-center justify-center">
      <View className="h-[200px] w-[200px]">
        <EditionLogo />
      </View>
    </View>
    <View className="flex-1 items-center justify-end pb-[50px]">{children}</View>
  </View>
);

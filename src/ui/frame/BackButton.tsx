import type { ReactElement } from 'react';
import { View } from 'react-native';
import type { BackRoute } from '@/navigation/Routes';
import { useSpokenNames } from '@/texts/spokenNames';
import { IconButton } from '@/ui/press/IconButton';
import { ScreenTitle } from './ScreenTitle';
import { useWayBack } from './useWayBack';

interface Props {
  title?: string;
  /** The arrow leads here, wherever the screen was opened from. */
  route?: BackRoute;
  /** Replaces the way back. */
  callback?: () => unknown;
  rightBlock?: ReactElement;
}

export function BackButton({ title, route, callback, rightBlock }: Props) {
  const spoken = useSpokenNames();
  const goBack = useWayBack({ route, isTaken: Boolean(callback) });
  return (
    <View testID="header" className="z-10 min-h-header w-full flex-row items-center justify-between bg-surface px-1">
      <IconButton icon="chevron-left" size={32} color="#2B8FBB" label={spoken('back')} onPress={callback ?? goBack} className="-ml-1" />
      <ScreenTitle numberOfLines={2} className="my-2 max-w-[75%] flex-1 px-1 text-center font-heading-bold text-lg text-button-icon">{title}</ScreenTitle>
      <View className="min-w-touch flex-row justify-end">{rightBlock}</View>
    </View>
  );
}

import type { ReactElement } from 'react';
import { Text, View } from 'react-native';
import { navigationService } from '@/navigation/navigationService';
import type { Destination, RouteName } from '@/navigation/Routes';
import { useSpokenNames } from '@/texts/spokenNames';
import { IconButton } from '@/ui/press/IconButton';

interface Props {
  title?: string;
  /** Where the arrow leads: to a fixed place, never a step back in the history. Often handed on by whoever opened the screen. */
  route?: RouteName;
  params?: object;
  /** In place of the way to `route`. */
  callback?: () => unknown;
  rightBlock?: ReactElement;
}

/** The header of screens that another screen opens. */
export function BackButton({ title, route = 'Posts', params, callback, rightBlock }: Props) {
  const spoken = useSpokenNames();
  const goBack = () => navigationService.navigate(...([route, params] as Destination));
  return (
    <View className="z-10 min-h-header w-full flex-row items-center justify-between bg-surface px-1">
      <IconButton icon="chevron-left" size={32} color="#2B8FBB" label={spoken('back')} onPress={callback ?? goBack} className="-ml-1" />
      <Text role="heading" aria-level={1} className="max-w-[75%] flex-1 px-1 py-2 text-center font-heading-bold text-lg text-button-icon">
        {title}
      </Text>
      <View className="min-w-touch flex-row justify-end">{rightBlock}</View>
    </View>
  );
}

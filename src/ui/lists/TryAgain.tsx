import { useEffect, useEffectEvent } from 'react';
import { Text, View } from 'react-native';
import { onNetworkState } from '@/platform/network/network';
import { useLanguage } from '@/texts/LanguageContext';
import { cn } from '@/ui/cn';
import { ActionButton } from '@/ui/press/ActionButton';

interface Props {
  onPress: () => unknown;
  /** As the refused request tells it, if it does. */
  reason?: string;
  /** Nothing else is there: it stands in the middle. */
  alone?: boolean;
}

/** Stands where something could not be loaded, until the member asks for it again or the network returns. */
export function TryAgain({ onPress, reason, alone = false }: Props) {
  const { responseHandler, btn } = useLanguage();
  const goOn = useEffectEvent(async () => {
    try {
      await onPress();
    } catch {
      // It stands here still, with the reason.
    }
  });
  useEffect(() => {
    let isCutOff = false;
    return onNetworkState(({ isConnected }) => {
      if (isCutOff && isConnected) void goOn();
      isCutOff = isConnected === false;
    });
  }, []);

  return (
    <View className={cn('items-center justify-center gap-3 px-4', alone ? 'min-h-[200px] flex-1' : 'min-h-20 flex-row py-2')}>
      <Text role="alert" className={cn('shrink font-regular text-base text-muted', alone && 'text-center')}>{reason ?? responseHandler.messageLabel}</Text>
      <ActionButton text={btn.updateBtn} onPress={onPress} />
    </View>
  );
}

import { useEffect, useEffectEvent } from 'react';
import { Text, View } from 'react-native';
import { onNetworkState } from '@/platform/network/network';
import { useLanguage } from '@/texts/LanguageContext';
import { cn } from '@/ui/cn';
import { ActionButton } from '@/ui/press/ActionButton';

interface Props {
  onPress: () => unknown;
  reason?: string;
  /** Stands in the middle of an otherwise empty list. */
  alone?: boolean;
}

/** A button to load something again that has failed. It also tries by itself when the network returns. */
export function TryAgain({ onPress, reason, alone = false }: Props) {
  const { responseHandler, btn } = useLanguage();
  const goOn = useEffectEvent(async () => {
    try {
      await onPress();
    } catch {
      // The reason is still shown.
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

import { Text, View } from 'react-native';
import { useLanguage } from '@/texts/LanguageContext';
import { ActionButton } from '@/ui/press/ActionButton';

function Failure({ onTryAgain }: { onTryAgain: () => void }) {
  const { responseHandler, btn } = useLanguage();
  return (
    <View className="min-h-20 items-center justify-center gap-3 bg-background p-4">
      <Text role="alert" selectable className="text-center font-regular text-base text-muted">{responseHandler.messageLabel}</Text>
      <ActionButton text={btn.updateBtn} onPress={onTryAgain} />
    </View>
  );
}

/** Stands in for a row, dialog or screen that couldn't be drawn. */
export const failure = (tryAgain: () => void) => <Failure onTryAgain={tryAgain} />;

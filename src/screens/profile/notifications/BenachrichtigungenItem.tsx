import { Text, View } from 'react-native';
import { useLanguage } from '@/texts/LanguageContext';
import { cn } from '@/ui/cn';
import { IconButton } from '@/ui/press/IconButton';
import { Touchable } from '@/ui/press/Touchable';

interface Props {
  title: string;
  enabled: boolean;
  onSwitch: (enabled: boolean) => unknown;
  /** Always on: a tap only says why. */
  locked?: boolean;
  /** Shown while it is off. */
  onWarning?: () => void;
}

export function BenachrichtigungenItem({ title, enabled, onSwitch, locked = false, onWarning }: Props) {
  const { profileNotifications: texts, profileBenachrichtigungenScreen } = useLanguage();
  const state = (label: string, isCurrent: boolean) => (
    <Text className={cn('font-medium text-sm', locked ? 'text-[#767676]' : isCurrent ? 'text-button' : 'text-muted')}>{label}</Text>
  );
  return (
    <View className="w-full flex-row items-center gap-2">
      <Text className="flex-1 font-regular text-base text-text">{title}</Text>
      {!enabled && onWarning && <IconButton icon="alert" color="#d97706" label={`${profileBenachrichtigungenScreen.notRecommended}: ${title}`} onPress={onWarning} />}
      <Touchable role="switch" aria-checked={enabled} aria-disabled={locked} label={title} onPress={() => onSwitch(!enabled)} className="flex-row items-center gap-2">
        {state(texts.enableLabel, enabled)}
        <View className={cn('h-6 w-11 rounded-full border border-border bg-surface p-0.5', enabled ? 'items-start' : 'items-end')}>
          <View className={cn('h-[18px] w-[18px] rounded-full', locked ? 'bg-[#ccc]' : enabled ? 'bg-button' : 'bg-button-secondary')} />
        </View>
        {state(texts.disableLabel, !enabled)}
      </Touchable>
    </View>
  );
}

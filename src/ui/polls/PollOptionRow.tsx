import { Text, useWindowDimensions, View } from 'react-native';
import { theme } from '@/platform/config';
import { cn } from '@/ui/cn';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/press/Touchable';
import type { OptionLook } from './pollResults';
import { ResultBar } from './ResultBar';

const colors = { chosen: theme.BUTTON_PRIMARY, right: '#3e9a37', wrong: theme.ERROR_PRIMARY, plain: '#cbd5e1', missed: theme.TEXT_SECONDARY };

interface Props {
  title?: string;
  look: OptionLook;
  bar: OptionLook['tone'];
  /** In percent. Missing while the results are hidden. */
  share?: number;
  showProgress: boolean;
  role: 'radio' | 'checkbox';
  isChosen: boolean;
  /** The vote is on its way. */
  isOpen: boolean;
  disabled: boolean;
  onPress: () => unknown;
}

export function PollOptionRow({ title, look, bar, share, showProgress, role, isChosen, isOpen, disabled, onPress }: Props) {
  const { fontScale } = useWindowDimensions();
  const color = colors[look.icon && !isChosen ? 'missed' : look.tone];
  return (
    <Touchable hasText role={role} aria-checked={isChosen} disabled={disabled} onPress={onPress} className="flex-row items-center justify-start gap-2">
      <View className="items-center gap-1 web:min-w-[2.25rem]" style={{ width: 36 * fontScale }}>
        {share !== undefined && <Text numberOfLines={1} className="font-regular text-xs text-text">{Math.round(share)} %</Text>}
        <View
          // The mark of a solved quiz is spoken. Before that, it only repeats `aria-checked`.
          {...(look.icon && look.tone !== 'chosen' && { role: 'img', 'aria-label': look.icon === 'check' ? '✅' : '❌' })}
          className={cn('h-[18px] w-[18px] items-center justify-center rounded-full border', isOpen && 'opacity-60')}
          style={{ backgroundColor: color, borderColor: look.icon ? color : theme.ICON_BORDER }}
        >
          {look.icon && <Icon name={look.icon} size={14} color="white" />}
        </View>
      </View>
      <View className="flex-1 gap-1">
        <Text className="font-regular text-sm text-text">{title}</Text>
        {showProgress && share !== undefined && <ResultBar share={share} color={colors[bar]} height={8} />}
      </View>
    </Touchable>
  );
}

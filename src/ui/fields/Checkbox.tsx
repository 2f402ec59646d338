import { Text, View, type GestureResponderEvent, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { theme } from '@/platform/config';
import { cn } from '@/ui/cn';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/press/Touchable';

/** Without a label the box needs a name that a screen reader can say. */
type Named = { label: string; spokenName?: string } | { label?: ''; spokenName: string };

type Props = Named & {
  /** A second line in small letters. */
  detail?: string;
  isChecked: boolean;
  setIsChecked: (event: GestureResponderEvent) => unknown;
  labelStyle?: StyleProp<TextStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
};

export const Checkbox = ({ label, detail, spokenName, isChecked, setIsChecked, labelStyle, wrapperStyle, disabled = false }: Props) => (
  <Touchable
    role="checkbox"
    aria-checked={isChecked}
    label={spokenName || [label, detail].filter(Boolean).join(', ')}
    disabled={disabled}
    onPress={setIsChecked}
    className={cn('flex-row items-center justify-start gap-3 px-1 py-2', label ? 'w-full' : 'self-start', disabled && 'opacity-40')}
    styles={wrapperStyle}
  >
    <Icon name={isChecked ? 'checkbox-marked-outline' : 'checkbox-blank-outline'} color={isChecked && !disabled ? theme.BUTTON_ICON : theme.ICON_BORDER} />
    {label ? (
      <View className="shrink">
        <Text className="font-regular text-base text-text" style={labelStyle}>{label}</Text>
        {detail ? <Text numberOfLines={1} className="font-regular text-xs text-muted">{detail}</Text> : null}
      </View>
    ) : null}
  </Touchable>
);

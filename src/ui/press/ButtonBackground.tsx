import type { ReactElement } from 'react';
import { Text, type StyleProp, type ViewStyle } from 'react-native';
import { theme } from '@/platform/config';
import { BusyContent } from './BusyContent';
import { Touchable } from './Touchable';

interface Props {
  label: string;
  /** While a returned promise runs, further presses are ignored. */
  onPress: () => unknown;
  /** Grey, and takes no tap. */
  disabled?: boolean;
  buttonWidth?: ViewStyle['width'];
  background?: string;
  description?: string;
  paddingVertical?: number;
  icon?: ReactElement;
  containerStyle?: StyleProp<ViewStyle>;
  /** Of the label, for a light background. */
  color?: string;
}

/** The rounded button of the message dialog and most screens. */
export function ButtonBackground({
  label,
  onPress,
  disabled = false,
  buttonWidth = '100%',
  background = theme.BUTTON_PRIMARY,
  description,
  paddingVertical = 15,
  icon,
  containerStyle,
  color = '#fff',
}: Props) {
  return (
    <Touchable
      hasText
      disabled={disabled}
      onPress={onPress}
      className="mb-2.5 min-w-[100px] items-center rounded-field px-5"
      styles={[{ width: buttonWidth, paddingVertical, backgroundColor: disabled ? '#ccc' : background }, containerStyle]}
    >
      {(busy) => (
        <>
          <BusyContent busy={busy} color={color}>
            <Text className="shrink text-center font-bold text-sm tracking-[0.5px]" style={{ color }}>
              {label}
            </Text>
            {icon}
          </BusyContent>
          {description ? <Text className="text-center font-regular text-xs text-white">{description}</Text> : null}
        </>
      )}
    </Touchable>
  );
}

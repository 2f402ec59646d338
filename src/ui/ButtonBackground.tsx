import type { ReactElement } from 'react';
import { Pressable, Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { getConfig } from '@/app/config';

const { theme } = getConfig();

interface Props {
  label: string;
  onPress: () => void;
  /** Despite its name it enables: forms pass their validity. */
  disabled?: boolean;
  buttonWidth?: ViewStyle['width'];
  background?: string;
  description?: string;
  paddingVertical?: number;
  icon?: ReactElement;
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

/** The rounded button of the message dialog and most screens. */
export function ButtonBackground({
  label,
  onPress,
  disabled: enabled = true,
  buttonWidth = '100%',
  background = theme.BUTTON_PRIMARY,
  description,
  paddingVertical = 15,
  icon,
  containerStyle,
  labelStyle,
}: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      disabled={!enabled}
      onPress={onPress}
      className="mb-2.5 min-h-[44px] min-w-[100px] items-center justify-center rounded-full px-5 active:opacity-80"
      style={[{ width: buttonWidth, paddingVertical, backgroundColor: enabled ? background : '#ccc' }, containerStyle]}
    >
      <View className="flex-row items-center justify-center">
        <Text className="text-center font-bold text-[14px] tracking-[0.5px] text-white" style={labelStyle}>
          {label}
        </Text>
        {icon}
      </View>
      {description ? <Text className="text-center text-[12px] text-white">{description}</Text> : null}
    </Pressable>
  );
}

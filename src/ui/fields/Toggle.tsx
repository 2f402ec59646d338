import { Switch } from 'react-native';
import { theme } from '@/platform/config';

/** React Native for browsers has a second colour for a knob that is on. */
const knob = { activeThumbColor: theme.BACKGROUND };

interface Props {
  label: string;
  value: boolean;
  onChange: (value: boolean) => unknown;
  disabled?: boolean;
}

export const Toggle = ({ label, value, onChange, disabled }: Props) => (
  <Switch
    {...knob}
    aria-label={label}
    value={value}
    disabled={disabled}
    onValueChange={(isOn) => void onChange(isOn)}
    trackColor={{ true: theme.BUTTON_ICON, false: theme.BACKGROUND_PRIMARY }}
    thumbColor={value ? theme.BACKGROUND : theme.BUTTON_ICON}
  />
);

import { Switch } from 'react-native';
import { getConfig } from '@/platform/config';

const { theme } = getConfig();

/** In a browser the knob has a colour of its own while it's on. */
const knob = { activeThumbColor: theme.BACKGROUND };

interface Props {
  /** What a screen reader says. */
  label: string;
  value: boolean;
  onChange: (value: boolean) => unknown;
  disabled?: boolean;
}

/** Switches something on and off. */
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

import { useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { theme } from '@/platform/config';
import { TapBeside } from '@/platform/press/TapBeside';
import { cn } from '@/ui/cn';
import { fieldBox } from '@/ui/fields/fieldBox';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/press/Touchable';

interface Props<Value> {
  data: readonly { val: Value; vKey: string }[];
  /** The text on the button. */
  selectedvalue: string;
  onSelect: (value: Value) => void;
  /** The upper one of two dropdowns needs the higher level: its list covers the lower one. */
  zIndex?: number;
  btnWidth?: number;
}

/** The frequency "custom" has a dialog of its own and is never offered here. */
const custom = 9;

/** The first entry lies where the button was: the second tap of a double tap would choose it. */
const hasJustCome = (openedAt = 0) => performance.now() - openedAt < 300;

/** A button whose list opens in its place. */
export function DropdownInput<Value>({ data, selectedvalue, onSelect, zIndex = 0, btnWidth = 250 }: Props<Value>) {
  const [openedAt, setOpenedAt] = useState<number>();
  const open = openedAt !== undefined;
  const wrapper = useRef<View>(null);
  const close = () => setOpenedAt(undefined);
  const select = (value: Value) => {
    if (hasJustCome(openedAt)) return;
    onSelect(value);
    close();
  };

  return (
    <View ref={wrapper} className="min-h-field max-w-full" style={{ width: btnWidth, zIndex: open ? zIndex + 50 : zIndex }}>
      {open ? (
        <View className="z-50 -m-px rounded-field border border-active bg-background-primary px-2 py-1">
          {data
            .filter(({ val }) => val !== custom)
            .map(({ val, vKey }) => (
              <Touchable key={vKey} hasText onPress={() => select(val)} className="p-2">
                <Text className="font-regular text-base text-text">{vKey}</Text>
              </Touchable>
            ))}
        </View>
      ) : (
        <Touchable
          hasText
          aria-expanded={false}
          onPress={() => setOpenedAt(performance.now())}
          className={cn(fieldBox, 'bg-background-primary')}
        >
          <Text className="shrink font-regular text-base text-text">{selectedvalue}</Text>
          <Icon name="menu-down" size={20} color={theme.BUTTON_SECONDARY} />
        </Touchable>
      )}
      {open && <TapBeside of={wrapper} onTap={close} />}
    </View>
  );
}

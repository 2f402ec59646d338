import { useRef, useState } from 'react';
import { View } from 'react-native';
import { TapBeside } from '@/platform/press/TapBeside';
import { useLanguage } from '@/texts/LanguageContext';
import { cn } from '@/ui/cn';
import { Checkbox } from '@/ui/fields/Checkbox';
import { SelectFieldInput } from '@/ui/fields/SelectFieldInput';
import { useBusyPress } from '@/ui/press/useBusyPress';

interface Props {
  isMentor: boolean;
  onChange: (isMentor: boolean) => Promise<unknown>;
  disabled: boolean;
}

/** Mentor or mentee. */
export function Dropdown({ isMentor, onChange, disabled }: Props) {
  const { mentoringScreen: texts, btn } = useLanguage();
  const [isOpen, setIsOpen] = useState(false);
  const wrapper = useRef<View>(null);
  const { press: choose, busy } = useBusyPress(onChange);

  const option = (label: string, value: boolean) => (
    <Checkbox
      label={label}
      isChecked={isMentor === value}
      setIsChecked={() => {
        setIsOpen(false);
        choose(value);
      }}
    />
  );
  return (
    <View ref={wrapper} className={cn('w-full', isOpen && 'z-50')}>
      <SelectFieldInput
        label={`Status ${btn.select.toLowerCase()}`}
        value={isMentor ? texts.mentor : texts.mentee}
        disabled={disabled}
        isOpen={isOpen}
        busy={busy}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen && (
        <View className="absolute right-0 top-full z-50 w-[85%] rounded-b-tile border border-t-0 border-border bg-background px-3 py-1 shadow-card elevation-card">
          {option(texts.mentor, true)}
          {option(texts.mentee, false)}
        </View>
      )}
      {isOpen && <TapBeside of={wrapper} onTap={() => setIsOpen(false)} />}
    </View>
  );
}

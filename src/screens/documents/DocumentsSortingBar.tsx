import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { theme } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { DialogFrame } from '@/ui/dialogs/DialogFrame';
import { RadioButton } from '@/ui/fields/RadioButton';
import { RadioGroup } from '@/ui/fields/RadioGroup';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/press/Touchable';
import type { DocumentSortOption } from './folderListing';

const options: DocumentSortOption[] = [
  { label: 'name', value: 'name', direction: 'asc' },
  { label: 'dateCreated', value: 'createdAt', direction: 'asc' },
];

interface Props {
  value: DocumentSortOption;
  onChange: (sort: DocumentSortOption) => void;
}

export function DocumentsSortingBar({ value, onChange }: Props) {
  const { documentsSortingBarComponent: texts } = useLanguage();
  const [isOpen, setIsOpen] = useState(false);
  const choose = (sort: DocumentSortOption) => {
    onChange(sort);
    setIsOpen(false);
  };

  return (
    <View className="flex-row px-4">
      <Touchable hasText aria-haspopup="dialog" onPress={() => setIsOpen(true)} className="flex-row items-center gap-2">
        <Text className="shrink font-regular text-sm text-text">{texts.sortBy}: {texts[value.label]}</Text>
        <View className="h-7 w-7 items-center justify-center rounded-full bg-button">
          <Icon name={value.direction === 'asc' ? 'chevron-down' : 'chevron-up'} size={20} color={theme.BACKGROUND} />
        </View>
      </Touchable>
      {isOpen && (
        <DialogFrame title={texts.sortBy} onClose={() => setIsOpen(false)}>
          <ScrollView className="shrink grow-0" contentContainerClassName="px-4 py-2" keyboardShouldPersistTaps="handled">
            <RadioGroup actsAtOnce label={texts.sortBy}>
              {options.map((option) => (
                <RadioButton key={option.label} item={{ label: texts[option.label], value: option }} checked={option.label === value.label} onChange={choose} />
              ))}
            </RadioGroup>
            <View className="my-2 h-px bg-border opacity-30" />
            <RadioGroup actsAtOnce label={texts[value.label]}>
              {(['asc', 'desc'] as const).map((direction) => (
                <RadioButton
                  key={direction}
                  item={{ label: texts.order[value.label][direction], value: direction }}
                  checked={direction === value.direction}
                  onChange={() => choose({ ...value, direction })}
                />
              ))}
            </RadioGroup>
          </ScrollView>
        </DialogFrame>
      )}
    </View>
  );
}

import { useState } from 'react';
import { View } from 'react-native';
import type { Criterion } from '@/api/mentoring';
import { config } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { MultipleModalItem } from '@/ui/fields/MultipleModalItem';
import { MultipleSelectModal } from '@/ui/fields/MultipleSelectModal';
import { SelectFieldInput } from '@/ui/fields/SelectFieldInput';

interface Props {
  type: Criterion;
  options: readonly string[];
  values: readonly string[];
  onChange: (values: string[]) => void;
  /** Without a limit, there is an entry for all of them. */
  limit?: number;
}

export function MentorBranches({ type, options, values, onChange, limit }: Props) {
  const { mentoring, mentoringScreen, global } = useLanguage();
  const [isOpen, setIsOpen] = useState(false);
  const title = mentoring.profile[type];
  const isWhole = config.APP_NAME === 'telvarime' && values.length > 0 && values.length === options.length;

  return (
    <View className="gap-2">
      <SelectFieldInput label={title} onPress={() => setIsOpen(true)} />
      {isWhole ? (
        <MultipleModalItem item={mentoringScreen.all} deleteItemHandler={() => onChange([])} />
      ) : (
        values.map((value) => <MultipleModalItem key={value} item={value} deleteItemHandler={() => onChange(values.filter((each) => each !== value))} />)
      )}
      <MultipleSelectModal
        showModal={isOpen}
        modalHandler={() => setIsOpen(false)}
        modalTitle={title}
        data={limit ? options : [global.all, ...options]}
        values={values}
        selectItemHandler={(value) => onChange(value === global.all ? [...options] : [...values, value])}
        deleteItemHandler={(value) => onChange(value === global.all ? [] : values.filter((each) => each !== value))}
        disabled={limit !== undefined && values.length >= limit}
      />
    </View>
  );
}

import { useState } from 'react';
import { SelectFieldInput } from '@/ui/fields/SelectFieldInput';
import { SelectModal } from '@/ui/fields/SelectModal';

interface Props {
  label: string;
  value?: string;
  options: readonly { label: string }[];
  onChange: (label: string) => void;
}

/** One of a few texts, which is stored as it is shown. */
export function PickerField({ label, value, options, onChange }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <SelectFieldInput label={label} value={value} onPress={() => setIsOpen(true)} />
      <SelectModal showModal={isOpen} modalHandler={() => setIsOpen(false)} modalTitle={label} modalName="option" data={options} selectItemHandler={onChange} />
    </>
  );
}

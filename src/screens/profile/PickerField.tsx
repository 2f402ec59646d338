import { useState, type ComponentProps } from 'react';
import { SelectFieldInput } from '@/ui/fields/SelectFieldInput';
import { SelectModal } from '@/ui/fields/SelectModal';

interface Props {
  label: string;
  value?: string;
  options: ComponentProps<typeof SelectModal>['data'];
  onChange: (label: string) => void;
  disabled?: boolean;
}

/** One of a few texts, which is stored as it is shown. */
export function PickerField({ label, value, options, onChange, disabled }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <SelectFieldInput label={label} value={value} disabled={disabled} onPress={() => setIsOpen(true)} />
      <SelectModal showModal={isOpen} modalHandler={() => setIsOpen(false)} modalTitle={label} modalName="option" data={options} selectItemHandler={onChange} />
    </>
  );
}

import { ScrollView } from 'react-native';
import { useLanguage } from '@/texts/LanguageContext';
import { DialogFrame } from '@/ui/dialogs/DialogFrame';
import { Checkbox } from './Checkbox';
import { allAreChosen } from './pickerEntries';

interface Props {
  showModal: boolean;
  modalHandler: () => void;
  modalTitle: string;
  data: readonly (string | { label?: string } | null | undefined)[];
  values: readonly string[];
  selectItemHandler: (text: string) => void;
  deleteItemHandler: (text: string) => void;
  disabled?: boolean;
}

/** Chooses several of a few texts. The caller handles the entry "all", which reads like `global.all`. */
export function MultipleSelectModal({ showModal, modalHandler, modalTitle, data, values, selectItemHandler, deleteItemHandler, disabled = false }: Props) {
  const { global } = useLanguage();

  const row = (text: string) => {
    const chosen = values.includes(text);
    const checked = text === global.all ? allAreChosen(data, values) : chosen;
    return (
      <Checkbox
        key={text}
        label={text}
        isChecked={checked}
        disabled={disabled && !chosen}
        setIsChecked={() => (checked ? deleteItemHandler(text) : selectItemHandler(text))}
      />
    );
  };

  return (
    <DialogFrame isOpen={showModal} title={modalTitle} onClose={modalHandler} className="max-h-[75%]">
      <ScrollView className="shrink" contentContainerClassName="px-4 py-2" keyboardShouldPersistTaps="handled">
        {data.map((entry) => (typeof entry === 'string' ? entry : entry?.label)).map((text) => (text ? row(text) : null))}
      </ScrollView>
    </DialogFrame>
  );
}

import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { theme } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { MultipleSearchableInput } from '@/ui/fields/MultipleSearchableInput';
import { Afterwards } from '@/ui/frame/Afterwards';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { DialogFrame } from './DialogFrame';
import { showToast } from './showToast';

interface Props<Entry> {
  isOpen: boolean;
  handleClose: () => void;
  data: readonly Entry[];
  /** The choice at the start, where nothing is chosen yet. */
  preselectedValues?: readonly Entry[];
  maxSelectedCount?: number;
  onConfirm: (selection: Entry[]) => unknown;
  modalTitle: string;
  message?: string;
  allowEmpty?: boolean;
}

export function SearchModal<Entry extends { _id: string; name: string }>(props: Props<Entry>) {
  const { isOpen, handleClose, data, preselectedValues = [], maxSelectedCount = 1, onConfirm, modalTitle, message, allowEmpty = false } = props;
  const { searchModalComponent: texts, searchInput, btn } = useLanguage();
  const [selection, setSelection] = useState<readonly Entry[]>();
  const chosen = selection?.filter(({ _id }) => data.some((entry) => entry._id === _id)) ?? preselectedValues;

  const close = () => {
    if (chosen.length === 0) setSelection(undefined);
    handleClose();
  };
  const select = (entry: Entry) => {
    if (chosen.length >= maxSelectedCount) showToast({ type: 'error', text: texts.maximumSelection(maxSelectedCount) });
    else setSelection([...chosen, entry]);
  };
  const confirm = () => {
    if (chosen.length === 0 && !allowEmpty) return showToast({ type: 'error', text: texts.selectionError });
    return onConfirm([...chosen]);
  };

  return (
    <DialogFrame isOpen={isOpen} title={modalTitle} onClose={close} growsTo={600} className="max-h-full shrink">
      <View className="shrink gap-2 px-3 pt-3">
        {/* The keyboard leaves room for little more than the rows. */}
        {message ? (
          <ScrollView keyboardShouldPersistTaps="handled" className="shrink-[100] grow-0">
            <Text className="text-center font-regular text-sm text-text">{message}</Text>
          </ScrollView>
        ) : null}
        {/* Phones shrink none of three parts if one of them has no room at all. */}
        <View className="shrink gap-2">
          <MultipleSearchableInput
            placeholder={searchInput.title}
            data={data}
            values={chosen}
            onSelect={select}
            deleteItemHandler={({ _id }) => setSelection(chosen.filter((entry) => entry._id !== _id))}
          />
          {/* The button comes together with the rows, or they would push it down. */}
          <Afterwards>
            <View>
              <ButtonBackground label={btn.sendBtn} background={chosen.length === 0 && !allowEmpty ? theme.ICON_BORDER : undefined} onPress={confirm} />
              <ButtonBackground label={btn.cancelBtn} background={theme.BUTTON_SECONDARY} onPress={close} />
            </View>
          </Afterwards>
        </View>
      </View>
    </DialogFrame>
  );
}

import type { ReactElement } from 'react';
import { ScrollView, Text } from 'react-native';
import { theme } from '@/platform/config';
import { DialogFrame } from '@/ui/dialogs/DialogFrame';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/press/Touchable';

type Entry = string | { label: string; icon?: ReactElement };

interface Props<Name extends string> {
  showModal: boolean;
  modalHandler: () => void;
  modalTitle: string;
  data: readonly (Entry | null | undefined)[];
  /** Given back with the choice. In the list "language", the current one has a check mark. */
  modalName: Name;
  currentLanguage?: string;
  selectItemHandler: (label: string, modalName: Name) => void;
}

export function SelectModal<Name extends string>({ showModal, modalHandler, modalTitle, data, modalName, currentLanguage, selectItemHandler }: Props<Name>) {
  const select = (label: string) => {
    selectItemHandler(label, modalName);
    modalHandler();
  };

  return (
    <DialogFrame isOpen={showModal} title={modalTitle} onClose={modalHandler}>
      <ScrollView className="max-h-[250px] shrink" contentContainerClassName="px-2 py-1" keyboardShouldPersistTaps="handled">
        {data.map((entry) => {
          const { label, icon = undefined } = typeof entry === 'object' && entry ? entry : { label: entry };
          const isCurrent = modalName === 'language' && label === currentLanguage;
          return label ? (
            <Touchable key={label} hasText aria-current={isCurrent} onPress={() => select(label)} className="flex-row items-center justify-start gap-3 px-3 py-2">
              {icon}
              <Text className="flex-1 font-regular text-base text-text">{label}</Text>
              {isCurrent && <Icon name="check" color={theme.BUTTON_SECONDARY} />}
            </Touchable>
          ) : null;
        })}
      </ScrollView>
    </DialogFrame>
  );
}

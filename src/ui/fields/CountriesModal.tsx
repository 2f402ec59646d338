import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useLanguage } from '@/texts/LanguageContext';
import { DialogFrame } from '@/ui/dialogs/DialogFrame';
import { ButtonBackground } from '@/ui/press/ButtonBackground';

interface Props {
  showModal: boolean;
  /** Ends the dialog; the rows have handed on every choice already. */
  onPress: () => void;
  modalTitle: string;
  /** As a rule one MultipleSearchableInput. */
  children: ReactNode;
}

/** The frame of all pickers with a search. Its upper edge stays where it is while the list below grows and shrinks. */
export function CountriesModal({ showModal, onPress, modalTitle, children }: Props) {
  const { btn } = useLanguage();
  return showModal ? (
    <DialogFrame title={modalTitle} onClose={onPress} className="mb-auto mt-[30%] max-h-[70%] shrink">
      <View className="shrink gap-4 p-4 pb-2">
        {children}
        <ButtonBackground label={btn.select} onPress={onPress} />
      </View>
    </DialogFrame>
  ) : null;
}

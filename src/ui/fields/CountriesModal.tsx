import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useLanguage } from '@/texts/LanguageContext';
import { DialogFrame } from '@/ui/dialogs/DialogFrame';
import { Afterwards } from '@/ui/frame/Afterwards';
import { ButtonBackground } from '@/ui/press/ButtonBackground';

interface Props {
  showModal: boolean;
  onPress: () => void;
  modalTitle: string;
  /** As a rule one MultipleSearchableInput. */
  children: ReactNode;
}

/** The dialog of all pickers with a search. With the keyboard open it takes all the room there is. */
export function CountriesModal({ showModal, onPress, modalTitle, children }: Props) {
  const { btn } = useLanguage();
  return (
    <DialogFrame isOpen={showModal} title={modalTitle} onClose={onPress} growsTo={540} className="max-h-full shrink">
      <View className="shrink gap-2 px-3 pt-2">
        {children}
        {/* The button comes together with the rows, or they would push it down. */}
        <Afterwards><ButtonBackground paddingVertical={12} label={btn.select} onPress={onPress} /></Afterwards>
      </View>
    </DialogFrame>
  );
}

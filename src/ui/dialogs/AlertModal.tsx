import type { ReactNode } from 'react';
import { ScrollView, Text } from 'react-native';
import { theme } from '@/platform/config';
import { DialogFrame } from './DialogFrame';

interface Props {
  showModal: boolean;
  /** Called by the close icon and by a tap beside the dialog. */
  modalHandler?: () => void;
  modalTitle?: string;
  message?: string;
  /** The buttons, as a rule ButtonBackground. */
  children?: ReactNode;
  showCloseBtn?: boolean;
  /** The text follows the finger even when all of it is in view. */
  scrollable?: boolean;
}

export const AlertModal = ({ showModal, modalHandler, modalTitle, message, children, showCloseBtn = false, scrollable }: Props) => (
  <DialogFrame
    isOpen={showModal}
    dropsIn
    title={modalTitle}
    onClose={modalHandler}
    hasCloseIcon={showCloseBtn}
    closeColor={theme.ACTIVE_INPUT}
    ignoresBackKey
  >
    <ScrollView
      className="shrink grow-0"
      contentContainerClassName="px-5 pb-2.5 pt-5"
      keyboardShouldPersistTaps="always"
      alwaysBounceVertical={Boolean(scrollable)}
    >
      {message ? <Text className="mb-5 text-center font-regular text-sm text-text">{message}</Text> : null}
      {children}
    </ScrollView>
  </DialogFrame>
);

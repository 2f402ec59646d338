import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { theme } from '@/platform/config';
import { UITextView } from '@/ui/words/UITextView';
import { DialogFrame } from './DialogFrame';

interface Props {
  isOpen: boolean;
  handleClose: () => void;
  /** What Escape and the browser's back button do, where closing gives something up. */
  onHide?: () => void;
  modalTitle?: string;
  message?: string;
  children?: ReactNode;
  leftContent?: ReactNode;
}

/** A dialog with room for lists and forms. Only its close icon closes it. */
export const Modal = ({ isOpen, handleClose, onHide, modalTitle, message, children, leftContent }: Props) => (
  <DialogFrame
    isOpen={isOpen}
    title={modalTitle}
    left={leftContent}
    onClose={handleClose}
    onHide={onHide}
    closesBeside={false}
    ignoresBackKey
    closeColor={theme.COLOR_SECONDARY}
    className="min-h-[200px] bg-background-primary"
  >
    <ScrollView className="shrink" contentContainerClassName="p-4" keyboardShouldPersistTaps="handled">
      {message ? (
        <UITextView selectable className="mb-4 text-center font-regular text-sm text-text">
          {message}
        </UITextView>
      ) : null}
      {children}
    </ScrollView>
  </DialogFrame>
);

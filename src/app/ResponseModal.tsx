/*
 * Draws one message as a dialog: title, scrollable text, the message's own buttons and a closing
 * button. useBody first turns whatever the message holds into something printable. Plain text then
 * goes through LinkedText, while a React element is rendered inside a Text as it is.
 */
import { isValidElement, type ReactNode } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { isRecord } from '@/api/ResponseEnvelope';
import { theme } from '@/platform/config';
import '@/platform/frame/followFocus'; // comes with this dialog, since the start doesn't need it
import { selectCommonState } from '@/state/common';
import type { ResponseMessage } from '@/state/response';
import { useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { cn } from '@/ui/cn';
import { DialogFrame } from '@/ui/dialogs/DialogFrame';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { LinkedText } from '@/ui/words/LinkedText';

/** German texts of the back end that the dialog translates. */
export const MessagesRetrievedFromBackend = {
  resetPassword:
    'Falls uns diese Mailadresse bekannt ist, wurde ein Link an sie geschickt. Bitte auch den SPAM-Ordner prüfen.',
};

/** Printed in bold. */
const times = /(\d{2}\.\d{2}\.\d{4} \d{2}:\d{2})/g;

function useBody(message: ResponseMessage['message']): ReactNode {
  const { resetPassword } = useLanguage();
  const { support_email } = useAppSelector(selectCommonState);
  // A failure may arrive as a record with a message of its own, so one level is unwrapped: {
  // message: 'Too long' } gives 'Too long'. A React element is an object too, hence the check that
  // keeps it whole.
  const body: unknown = isRecord(message) && !isValidElement(message) ? message.message : message;
  // The comparison is exact. If the back end changes a single character, its German text is shown
  // untranslated.
  if (body === MessagesRetrievedFromBackend.resetPassword) return resetPassword.resetMessage;
  // A text is shown as it came, whoever sent it.
  if (isValidElement(body) || (body && typeof body === 'string')) return body;
  // Empty text, null, numbers, lists and records without a usable message end up here.
  return `Unbekannter Fehler. Bitte wenden Sie sich an ${support_email}`;
}

interface Props {
  message: ResponseMessage;
  /**
   * The dialog doesn't hide itself; it stays until the parent stops rendering it.
   */
  onClose: () => void;
}

export function ResponseModal({ message, onClose }: Props) {
  const { btn } = useLanguage();
  const body = useBody(message.message);
  // Only undefined counts as no options. An empty list still gives the closing button the cancel
  // label and the secondary colour.
  const hasOptions = message.options !== undefined;
  const textClass = cn('font-regular text-sm text-text', !message.messageAlignLeft && 'text-center');

  return (
    <DialogFrame topmost title={message.title} onClose={onClose} className="max-h-[80%]">
      <ScrollView className="shrink grow-0 bg-primary" contentContainerClassName="px-5 py-6" keyboardShouldPersistTaps="handled">
        {typeof body === 'string' ? <LinkedText bold={times} className={textClass}>{body}</LinkedText> : <Text className={textClass}>{body}</Text>}
      </ScrollView>
      <View className="mx-2.5 pt-2.5 ios:mx-10">
        {message.options}
        <ButtonBackground
          label={message.cancelBtnLabel || (hasOptions ? btn.cancelBtn : 'OK')}
          background={hasOptions ? theme.BUTTON_SECONDARY : theme.BUTTON_PRIMARY}
          onPress={onClose}
        />
      </View>
    </DialogFrame>
  );
}

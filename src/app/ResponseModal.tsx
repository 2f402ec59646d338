import { isValidElement, type ReactElement, type ReactNode } from 'react';
import { Modal, Platform, Pressable, ScrollView, Text, View } from 'react-native';
import { useAppSelector } from '@/state/store';
import { selectCommonState } from '@/state/common';
import type { ResponseMessage } from '@/state/response';
import { useLanguage } from '@/texts/LanguageContext';
import { ButtonBackground } from '@/ui/ButtonBackground';
import { Icon } from '@/ui/Icon';
import { getConfig } from './config';
import { MessageText } from './MessageText';

const { theme, config } = getConfig();

/** Texts that the back end sends in German and that the dialog shows in the member's language. */
export const MessagesRetrievedFromBackend = {
  resetPassword:
    'Falls uns diese Mailadresse bekannt ist, wurde ein Link an sie geschickt. Bitte auch den SPAM-Ordner prüfen.',
};

function useBody(message: ResponseMessage['message']): ReactNode {
  const { resetPassword } = useLanguage();
  const { support_email } = useAppSelector(selectCommonState);
  const text = typeof message === 'object' && message !== null && !isValidElement(message) ? (message as { message?: string }).message : message;
  if (!text) return `Unbekannter Fehler. Bitte wenden Sie sich an ${support_email}`;
  if (text === MessagesRetrievedFromBackend.resetPassword) return resetPassword.resetMessage || text;
  return text as string | ReactElement;
}

interface Props {
  open: boolean;
  message: ResponseMessage;
  onClose: () => void;
}

export function ResponseModal({ open, message, onClose }: Props) {
  const { btn } = useLanguage();
  const body = useBody(message.message);
  const options = message.options ?? [];
  const hasOptions = options.length > 0;
  const style = {
    color: theme.TEXT_PRIMARY,
    fontFamily: theme.FONT_PRIMARY_REGULAR,
    fontSize: 14,
    lineHeight: 21,
    textAlign: message.messageAlignLeft ? 'left' : 'center',
  } as const;

  return (
    <Modal visible={open} transparent animationType="fade" statusBarTranslucent onRequestClose={onClose}>
      <View className="flex-1 items-center justify-center">
        <Pressable accessible={false} className="absolute inset-0" style={{ backgroundColor: 'rgba(97, 97, 97, 0.5)' }} onPress={onClose} />
        <View accessibilityViewIsModal className="max-h-[80%] w-[90%] overflow-hidden rounded-2xl bg-background">
          <View className="flex-row items-center bg-surface pl-11">
            <Text accessibilityRole="header" className="flex-1 py-3 text-center font-heading-bold text-[16px] text-text">
              {message.title || config.APP_FULL_NAME}
            </Text>
            <Pressable accessibilityRole="button" accessibilityLabel={btn.cancelBtn} className="h-11 w-11 items-center justify-center" onPress={onClose}>
              <Icon name="close" size={24} color={theme.BUTTON_SECONDARY} />
            </Pressable>
          </View>
          <ScrollView className="shrink grow-0 bg-primary" contentContainerClassName="px-5 py-6">
            {typeof body === 'string' ? <MessageText text={body} style={style} /> : <Text style={style}>{body}</Text>}
          </ScrollView>
          <View className="pt-2.5" style={{ marginHorizontal: Platform.OS === 'ios' ? 40 : 10 }}>
            {options}
            <ButtonBackground
              label={message.cancelBtnLabel || (hasOptions ? btn.cancelBtn : 'OK')}
              background={hasOptions ? theme.BUTTON_SECONDARY : theme.BUTTON_PRIMARY}
              onPress={onClose}
            />
          </View>
        </View>
      </View>
    </Modal>
  );
}

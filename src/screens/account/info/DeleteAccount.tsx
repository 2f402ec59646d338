import { useState } from 'react';
import { View } from 'react-native';
import { theme } from '@/platform/config';
import { deleteAccount } from '@/state/auth/deleteAccount';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { AlertModal } from '@/ui/dialogs/AlertModal';
import { Input } from '@/ui/fields/Input';
import { useKept } from '@/ui/fields/useKept';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { useBusyPress } from '@/ui/press/useBusyPress';
import { UITextView } from '@/ui/words/UITextView';
import { InfoSection } from './InfoSection';

/** The label of the button: the title without its question mark. */
const asAnswer = (question: string) => question.replace(/^¿|\s*[?？]$/g, '');

/** Long words fit into both buttons on a small phone. */
const narrow = { flexShrink: 1, paddingHorizontal: 8 };

export function DeleteAccount() {
  const { appInfo, logoutAlert } = useLanguage();
  const dispatch = useAppDispatch();
  const [isOpen, setIsOpen] = useState(false);
  const [feedback = '', setFeedback] = useKept<string>('account/feedback');
  const close = () => setIsOpen(false);

  // Stays while the dialog is closed and opened again.
  const { press: deleteUser, busy } = useBusyPress(() => dispatch(deleteAccount(feedback)));

  return (
    <InfoSection title={appInfo.deleteUserTitle}>
      <UITextView selectable className="mb-2.5 font-regular text-base text-text">{appInfo.deleteUserDesc}</UITextView>
      <ButtonBackground label={appInfo.deleteUserTitle} buttonWidth="auto" containerStyle={{ minWidth: 150, alignSelf: 'flex-start' }} onPress={() => setIsOpen(true)} />
      <AlertModal showModal={isOpen} modalHandler={close} modalTitle={appInfo.deleteUserTitle}>
        <Input
          multiline
          className="min-h-[100px] align-top"
          radius={10}
          label={appInfo.deleteFeedback}
          placeholder=""
          value={feedback}
          onChangeText={setFeedback}
        />
        <View className="mt-4 flex-row justify-center gap-2.5">
          <ButtonBackground label={asAnswer(appInfo.deleteUserTitle)} buttonWidth={140} containerStyle={narrow} disabled={busy} onPress={deleteUser} />
          <ButtonBackground label={logoutAlert.dismiss} buttonWidth={140} containerStyle={narrow} background={theme.BUTTON_SECONDARY} onPress={close} />
        </View>
      </AlertModal>
    </InfoSection>
  );
}

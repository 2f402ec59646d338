import { Text } from 'react-native';
import { useLanguage } from '@/texts/LanguageContext';
import { AlertModal } from '@/ui/dialogs/AlertModal';
import { LinkedText } from '@/ui/words/LinkedText';

/** Says where to register for an event that only records who is interested. */
export function ElsewhereNotice({ where, onClose }: { where?: string; onClose: () => void }) {
  const { eventToolbarComponent: texts } = useLanguage();
  return (
    <AlertModal showModal showCloseBtn modalHandler={onClose} modalTitle={texts.noRegistration}>
      <Text className="text-center font-regular text-base text-text">
        {texts.notLoggedId}
        <Text className="font-bold">{texts.registerVia}</Text>
      </Text>
      <LinkedText selectable className="pb-4 text-center font-regular text-base text-text">{where}</LinkedText>
    </AlertModal>
  );
}

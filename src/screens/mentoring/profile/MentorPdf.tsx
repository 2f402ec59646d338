import { useState } from 'react';
import { View } from 'react-native';
import { uploadDocument } from '@/api/uploads';
import { theme } from '@/platform/config';
import { chooseDocument } from '@/platform/files/pickFiles';
import { useLanguage } from '@/texts/LanguageContext';
import { useSpokenNames } from '@/texts/spokenNames';
import { PDFModal } from '@/ui/files/PDFModal';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { IconButton } from '@/ui/press/IconButton';

/** Less striking than the button that saves the page. */
const light = { background: theme.BUTTON_LIGHT, color: theme.BUTTON_PRIMARY };

interface Props {
  /** Empty without one. */
  address: string;
  /** Stores it at once. */
  onChange: (address: string) => Promise<unknown>;
}

/** The page in which a mentor introduces himself. */
export function MentorPdf({ address, onChange }: Props) {
  const { myPdf, uploadPdf } = useLanguage().mentoring.profile;
  const spoken = useSpokenNames();
  const [isReading, setIsReading] = useState(false);
  const upload = async () => {
    const file = await chooseDocument('application/pdf');
    if (file) await onChange((await uploadDocument(file)).url);
  };
  if (!address) return <ButtonBackground label={uploadPdf} {...light} onPress={upload} />;
  return (
    <View className="flex-row items-start gap-2">
      <View className="flex-1"><ButtonBackground label={myPdf} {...light} onPress={() => setIsReading(true)} /></View>
      <IconButton icon="trash-can-outline" label={`${spoken('remove')}: ${myPdf}`} color={theme.ERROR_PRIMARY} onPress={() => onChange('')} className="border border-surface" />
      <PDFModal showModal={isReading} modalHandler={() => setIsReading(false)} uri={address} />
    </View>
  );
}

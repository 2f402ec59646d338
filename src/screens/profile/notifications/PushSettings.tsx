import { Linking, Platform, Text } from 'react-native';
import { showResponse } from '@/state/response';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';

/** Pushes are switched in the phone's settings. A browser has none that could be opened. */
export function PushSettings() {
  const { profileNotifications: texts } = useLanguage();
  const dispatch = useAppDispatch();
  const open = () => void Linking.openSettings().catch((error: unknown) => dispatch(showResponse(error)));
  const link = Platform.OS === 'web' ? texts.notificationsDescr1 : <Text role="link" className="text-link underline" onPress={open}>{texts.notificationsDescr1}</Text>;
  return (
    <Text className="font-regular text-base text-text">
      {texts.notificationsDescr0}
      {link}
      {texts.notificationsDescr2}
    </Text>
  );
}

import { Text } from 'react-native';
import type { PrivacySettings, UserProfile } from '@/api/UserProfile';
import { useLanguage } from '@/texts/LanguageContext';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { DropdownInput } from './DropdownInput';
import { TabPage } from './TabPage';
import { useProfileForm } from './useProfileForm';

/** The first one stands for no choice. */
export const privacyValues = [{ value: 'ask' }, { value: 'yes' }, { value: 'no' }] as const;

const read = (user: UserProfile | null): Required<PrivacySettings> => ({
  showPostsToGuests: privacyValues.find(({ value }) => value === user?.privacy?.showPostsToGuests)?.value ?? 'ask',
});

/** Whether guests see the member's posts. */
export function ProfilePrivacy() {
  const { privacy: { settings: { guestPost: texts } }, btn } = useLanguage();
  const { values, setValues, submitForm } = useProfileForm('privacy', { read, write: (privacy) => ({ privacy }) });
  return (
    <TabPage withScale={false}>
      <Text className="font-regular text-base text-text">{texts.title}</Text>
      <DropdownInput
        data={privacyValues.map(({ value }) => ({ val: value, vKey: texts[value] }))}
        selectedvalue={texts[values.showPostsToGuests]}
        onSelect={(showPostsToGuests) => void setValues({ showPostsToGuests })}
      />
      <ButtonBackground label={btn.saveBtn} onPress={submitForm} />
    </TabPage>
  );
}

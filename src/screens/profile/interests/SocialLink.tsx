import { View } from 'react-native';
import { socialMedia } from '@/editions/socialMedia';
import { theme } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { Input } from '@/ui/fields/Input';
import { SocialIcon } from '@/ui/icons/SocialIcon';
import { RemoveButton } from '@/ui/press/RemoveButton';
import { PickerField } from '../PickerField';
import { otherNetwork, type EditedLink } from './socialLinks';

interface Props {
  link: EditedLink;
  error?: string;
  onChange: (change: Partial<EditedLink>) => void;
  onRemove: () => void;
}

const networks = socialMedia.map(({ id, label }) => ({ label, icon: id === 'custom' ? undefined : <SocialIcon network={id} /> }));

export function SocialLink({ link: { label, value, custom }, error, onChange, onRemove }: Props) {
  const { socialMediaPlattform, socialMediaLink } = useLanguage().profileOther;
  return (
    <View className="w-full gap-6">
      <RemoveButton icon="close" of={custom || label || socialMediaLink} color={theme.BUTTON_SECONDARY} onPress={onRemove} className="-mb-6 self-end" />
      {label === otherNetwork ? (
        <Input placeholder={socialMediaPlattform} value={custom} autoCapitalize="none" onChangeText={(text) => onChange({ custom: text })} />
      ) : (
        <PickerField label={socialMediaPlattform} value={label} options={networks} onChange={(network) => onChange({ label: network })} />
      )}
      <Input placeholder={socialMediaLink} value={value} error={error} autoCapitalize="none" inputMode="url" onChangeText={(text) => onChange({ value: text })} />
    </View>
  );
}

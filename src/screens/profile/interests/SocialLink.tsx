import { useState } from 'react';
import { View } from 'react-native';
import { socialMedia } from '@/editions/socialMedia';
import { getConfig } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { Input } from '@/ui/fields/Input';
import { SelectFieldInput } from '@/ui/fields/SelectFieldInput';
import { SelectModal } from '@/ui/fields/SelectModal';
import { SocialIcon } from '@/ui/icons/SocialIcon';
import { RemoveButton } from '@/ui/press/RemoveButton';
import { otherNetwork, type EditedLink } from './socialLinks';

interface Props {
  link: EditedLink;
  error?: string;
  onChange: (change: Partial<EditedLink>) => void;
  onRemove: () => void;
}

const networks = socialMedia.map(({ id, label }) => ({ label, icon: id === 'custom' ? undefined : <SocialIcon network={id} size={15} /> }));

export function SocialLink({ link: { label, value, custom }, error, onChange, onRemove }: Props) {
  const { socialMediaPlattform, socialMediaLink } = useLanguage().profileOther;
  const [isPicking, setIsPicking] = useState(false);
  return (
    <View className="w-full gap-6">
      <RemoveButton icon="close" of={custom || label || socialMediaLink} color={getConfig().theme.BUTTON_SECONDARY} onPress={onRemove} className="-mb-6 self-end" />
      {label === otherNetwork ? (
        <Input placeholder={socialMediaPlattform} value={custom} autoCapitalize="none" onChangeText={(text) => onChange({ custom: text })} />
      ) : (
        <SelectFieldInput label={socialMediaPlattform} value={label} onPress={() => setIsPicking(true)} />
      )}
      <Input placeholder={socialMediaLink} value={value} error={error} autoCapitalize="none" inputMode="url" onChangeText={(text) => onChange({ value: text })} />
      <SelectModal
        showModal={isPicking}
        modalHandler={() => setIsPicking(false)}
        modalTitle={socialMediaPlattform}
        modalName="network"
        data={networks}
        selectItemHandler={(network) => onChange({ label: network })}
      />
    </View>
  );
}

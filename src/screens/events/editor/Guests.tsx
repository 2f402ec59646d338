import { View } from 'react-native';
import { theme } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { useSpokenNames } from '@/texts/spokenNames';
import { FormInput } from '@/ui/fields/FormInput';
import { MultipleModalItem } from '@/ui/fields/MultipleModalItem';
import { IconButton } from '@/ui/press/IconButton';

interface Props {
  typed: string;
  error?: string;
  mails: string[];
  onType: (text: string) => void;
  onAdd: () => unknown;
  onChange: (mails: string[]) => void;
}

/** People without an account, invited by mail. */
export function Guests({ typed, error, mails, onType, onAdd, onChange }: Props) {
  const { eventLabels: texts } = useLanguage();
  const spoken = useSpokenNames();
  const remove = (mail: string) => onChange(mails.filter((each) => each !== mail));
  return (
    <>
      <View className="flex-row items-center gap-1">
        <View className="flex-1">
          <FormInput
            name="emailToInvite"
            placeholder={texts.externalGuest}
            keyboardType="email-address"
            autoCapitalize="none"
            value={typed}
            error={error}
            touched
            onChange={onType}
            onSubmitEditing={onAdd}
          />
        </View>
        <IconButton icon="plus-circle" size={36} color={theme.ACTIVE_INPUT} label={`${spoken('add')}: ${texts.externalGuest}`} onPress={onAdd} />
      </View>
      {mails.map((mail, index) => <MultipleModalItem key={index} item={mail} deleteItemHandler={remove} />)}
    </>
  );
}

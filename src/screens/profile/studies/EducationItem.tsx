import { View } from 'react-native';
import type { EducationEntry } from '@/api/UserProfile';
import { educationLevel } from '@/editions/educationLevel';
import { config, theme } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { cn } from '@/ui/cn';
import { AutocompleteInput } from '@/ui/fields/AutocompleteInput';
import { Input } from '@/ui/fields/Input';
import { RemoveButton } from '@/ui/press/RemoveButton';

const degrees = educationLevel.map(({ label }) => ({ value: label, label }));
const withUniversity = config.APP_NAME !== 'marovintel';
const withDegree = withUniversity && config.APP_NAME !== 'doqresi';

interface Props {
  study: EducationEntry;
  place: number;
  onChange: (place: number, news: Partial<EducationEntry>) => void;
  onRemove: (place: number) => unknown;
}

export function EducationItem({ study: { hochschule = '', studiengang = '', abschluss = '' }, place, onChange, onRemove }: Props) {
  const { universityLabel, courseLabel, degreeLabel } = useLanguage().profileStudy;
  const name = studiengang || hochschule || courseLabel;
  return (
    <View className={cn('w-full gap-6', place > 0 && 'border-t border-icon-background pt-2')}>
      {place > 0 && <RemoveButton icon="close" of={name} color={theme.BUTTON_SECONDARY} onPress={() => onRemove(place)} className="-mb-6 self-end" />}
      {withUniversity && <Input placeholder={universityLabel} value={hochschule} autoCapitalize="none" onChangeText={(text) => onChange(place, { hochschule: text })} />}
      <Input placeholder={courseLabel} value={studiengang} autoCapitalize="none" onChangeText={(text) => onChange(place, { studiengang: text })} />
      {withDegree && (
        <AutocompleteInput
          placeholder={degreeLabel}
          value={abschluss}
          data={degrees}
          onChangeText={(text) => onChange(place, { abschluss: text })}
          selectItem={(text) => onChange(place, { abschluss: text })}
        />
      )}
    </View>
  );
}

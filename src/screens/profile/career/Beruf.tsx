import { View } from 'react-native';
import type { BerufEntry } from '@/api/UserProfile';
import { branchType } from '@/editions/branchType';
import { theme } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { Input } from '@/ui/fields/Input';
import { RemoveButton } from '@/ui/press/RemoveButton';
import { BerufHeading } from '../BerufHeading';
import { asksFurtherFor } from './careerFields';
import { MonthField } from './MonthField';
import { PickerField } from '../PickerField';

interface Props {
  beruf: BerufEntry;
  onChange: (change: Partial<BerufEntry>) => void;
  onRemove: () => unknown;
}

export function Beruf({ beruf, onChange: change, onRemove }: Props) {
  const { profileProfession: texts, profileBerufScreen, profileDetails } = useLanguage();
  const { name = '', description = '', company = '', industry, start, end } = beruf;
  return (
    <View className="w-full gap-6 border-t border-icon-background pt-2">
      <RemoveButton icon="close" of={name || texts.itemNameLabel} color={theme.BUTTON_SECONDARY} onPress={onRemove} className="z-10 -mb-16 self-end" />
      <View className="px-11"><BerufHeading title={profileBerufScreen.furtherActivity} /></View>
      <Input placeholder={texts.itemNameLabel} value={name} autoCapitalize="none" onChangeText={(text) => change({ name: text })} />
      {asksFurtherFor('description') && <Input placeholder={texts.activityDescLabel} value={description} onChangeText={(text) => change({ description: text })} />}
      {asksFurtherFor('company') && <Input placeholder={profileDetails.firmaLabel} value={company} onChangeText={(text) => change({ company: text })} />}
      {asksFurtherFor('industry') && <PickerField label={texts.industryLabel} value={industry} options={branchType} onChange={(label) => change({ industry: label })} />}
      {asksFurtherFor('period') && (
        <>
          <MonthField label={texts.fromLabel} value={start} onChange={(month) => change({ start: month })} />
          <MonthField label={texts.toLabel} value={end} from={start} onChange={(month) => change({ end: month })} />
        </>
      )}
    </View>
  );
}

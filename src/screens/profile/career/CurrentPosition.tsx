import { employmentType } from '@/editions/employmentType';
import { jobNameOptions } from '@/editions/jobNameOptions';
import { seniorityType } from '@/editions/seniorityType';
import { Text, View } from 'react-native';
import { useLanguage } from '@/texts/LanguageContext';
import { Input } from '@/ui/fields/Input';
import { MultipleModalItem } from '@/ui/fields/MultipleModalItem';
import { Touchable } from '@/ui/press/Touchable';
import { BerufHeading } from '../BerufHeading';
import { ActivityField } from './ActivityField';
import type { Career } from './career';
import { asksFor } from './careerFields';
import { IndustryFields } from './IndustryFields';
import { MonthField } from './MonthField';
import { PickerField } from '../PickerField';

export function CurrentPosition({ position, onChange }: { position: Career; onChange: (change: Partial<Career>) => void }) {
  const { profileProfession: texts, global } = useLanguage();
  const { activity } = position;
  return (
    <>
      <BerufHeading title={texts.positionTitleLabel} />
      {jobNameOptions ? (
        <PickerField label={texts.jobTitle} value={position.name} options={jobNameOptions} onChange={(name) => onChange({ name })} />
      ) : (
        <Input placeholder={texts.jobTitle} value={position.name} autoCapitalize="none" onChangeText={(name) => onChange({ name })} />
      )}
      {asksFor('employmentType') && (
        <PickerField label={texts.employmentLabel} value={position.employmentType} options={employmentType} onChange={(label) => onChange({ employmentType: label })} />
      )}
      {asksFor('chosenActivities') && (asksFor('activity') || activity.length > 0) && (
        <View className="gap-2">
          {asksFor('activity') && <ActivityField chosen={activity} onChange={(chosen) => onChange({ activity: chosen })} />}
          {activity.map((name, place) => (
            <MultipleModalItem key={place} item={name} deleteItemHandler={() => onChange({ activity: activity.filter((each) => each !== name) })} />
          ))}
        </View>
      )}
      {asksFor('careerLevel') && (
        <PickerField label={texts.careerStageLabel} value={position.careerLevel} options={seniorityType} onChange={(careerLevel) => onChange({ careerLevel })} />
      )}
      {asksFor('description') && (
        <Input placeholder={texts.activityDescLabel} value={position.description} autoCapitalize="none" onChangeText={(description) => onChange({ description })} />
      )}

      {asksFor('company') && (
        <>
          <BerufHeading title={texts.companyLabel} />
          <Input placeholder={texts.nameLabel} value={position.company} onChangeText={(company) => onChange({ company })} />
        </>
      )}
      <IndustryFields industry={position.industry} domain={position.domain} onChange={onChange} />
      {asksFor('website') && (
        <Input placeholder={texts.websiteLabel} value={position.website} autoCapitalize="none" inputMode="url" onChangeText={(website) => onChange({ website })} />
      )}

      {asksFor('period') && (
        <>
          <BerufHeading title={texts.employmentPeriodLabel} />
          <MonthField label={texts.fromLabel} value={position.start} onChange={(start) => onChange({ start })} />
          <Touchable hasText onPress={() => onChange({ end: texts.untilToday })} className="-my-5 self-end px-3">
            <Text className="font-regular text-sm text-button">{texts.untilToday}</Text>
          </Touchable>
          <MonthField label={texts.toLabel} value={position.end} fallback={global.tilToday} from={position.start} onChange={(end) => onChange({ end })} />
        </>
      )}
    </>
  );
}

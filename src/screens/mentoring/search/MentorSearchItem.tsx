import { useState } from 'react';
import { Text, View } from 'react-native';
import type { Criterion, MentoringMember, MentoringSearchCriteria } from '@/api/mentoring';
import { navigationService } from '@/navigation/navigationService';
import { useLanguage } from '@/texts/LanguageContext';
import { PDFModal } from '@/ui/files/PDFModal';
import { PdfIcon } from '@/ui/icons/PdfIcon';
import { fullName } from '@/ui/people/fullName';
import { UserListItem } from '@/ui/people/UserListItem';
import { Touchable } from '@/ui/press/Touchable';
import { criterionValue } from './criterionValue';

export function MentorSearchItem({ user, searchEntries }: { user: MentoringMember; searchEntries: MentoringSearchCriteria }) {
  const { mentoring: { profile: names }, mentoringScreen } = useLanguage();
  const [isReading, setIsReading] = useState(false);
  const topics = names.topics === mentoringScreen.areas ? mentoringScreen.topics : names.topics;
  const line = (type: Criterion, label: string) =>
    user[type]?.length ? <><Text className="font-medium">{label}</Text>: {criterionValue(user[type], searchEntries[type], mentoringScreen.all)}</> : undefined;
  const open = () => {
    const params = { user, mentoringRegions: searchEntries.mentoringRegions };
    navigationService.navigate('MentoringScreen', { screen: 'SearchTab', params: { screen: 'MentoringProfileDetailsScreen', params } });
  };

  return (
    <View className="mx-4 mb-2 rounded-card border border-surface bg-background-primary">
      <UserListItem
        name={fullName(user)}
        photo={user.photo}
        status={user.status}
        lines={[line('mentoringRegions', names.reigonsShort), line('topics', topics), line('departments', names.departments)]}
        rightBlock={user.mentorPdf ? <Touchable label={`${names.pdf}: ${fullName(user)}`} className="items-center" onPress={() => setIsReading(true)}><PdfIcon /></Touchable> : undefined}
        onPress={open}
      />
      <PDFModal showModal={isReading} modalHandler={() => setIsReading(false)} uri={user.mentorPdf} />
    </View>
  );
}

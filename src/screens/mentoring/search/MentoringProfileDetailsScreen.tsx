import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { theme } from '@/platform/config';
import { useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';
import { PDFModal } from '@/ui/files/PDFModal';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { useWayBack } from '@/ui/frame/useWayBack';
import { MemberHeader } from '@/ui/people/MemberHeader';
import { useMentorRequest } from '@/ui/people/useMentorRequest';
import { Button } from '@/ui/press/Button';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { Touchable } from '@/ui/press/Touchable';

export function MentoringProfileDetailsScreen() {
  const { mentoring: { profile: names, requests }, mentoringScreen, global, btn } = useLanguage();
  const { user: mentor, mentoringRegions } = useRouteParams<'MentoringScreen', 'SearchTab', 'MentoringProfileDetailsScreen'>();
  const isMentor = useAppSelector(selectUser)?.isMentor;
  const { isLimited, ask } = useMentorRequest(mentor, mentoringRegions);
  const [isReading, setIsReading] = useState(false);
  const goBack = useWayBack({});

  return (
    <ScrollView contentContainerClassName="gap-4 pb-10" keyboardShouldPersistTaps="handled">
      <MemberHeader sender={mentor} isMentoring />
      <View className="gap-4 px-4">
        {(['mentoringRegions', 'topics', 'departments'] as const).map((type) =>
          mentor[type]?.length ? (
            <Section key={type} title={names[type]}>
              {mentor[type].map((value) => <Text key={value} selectable className="font-regular text-base text-text">- {value}</Text>)}
            </Section>
          ) : null,
        )}
        {mentor.mentorPdf ? (
          <Section title={names.pdf}>
            <Touchable hasText onPress={() => setIsReading(true)}>
              <Text className="font-regular text-base text-text">
                {mentoringScreen.openHere}
                <Text className="text-link underline">{`${names.pdf} ${global.pdf}`}</Text>
              </Text>
            </Touchable>
          </Section>
        ) : null}
        <View className="pt-6">
          {!isMentor && <ButtonBackground label={requests.sendRequest} background={isLimited ? '#ccc' : theme.BUTTON_PRIMARY} onPress={ask} />}
          <Button label={btn.cancelBtn} onPress={goBack} />
        </View>
      </View>
      <PDFModal showModal={isReading} modalHandler={() => setIsReading(false)} uri={mentor.mentorPdf} />
    </ScrollView>
  );
}

const Section = ({ title, children }: { title: string; children: React.ReactNode }) => (
  <View className="gap-1 rounded-card border border-surface bg-background-primary px-4 py-3">
    <Text role="heading" aria-level={2} className="font-heading-bold text-base text-text">{title}</Text>
    {children}
  </View>
);

import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import type { MentoringRequest } from '@/api/mentoring';
import { KeyboardScrollView } from '@/platform/fields/KeyboardScrollView';
import { useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';
import { AttachmentsGallery } from '@/ui/files/AttachmentsGallery';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { MemberHeader } from '@/ui/people/MemberHeader';
import { MentorsAnswer } from './MentorsAnswer';
import { NewRequest } from './NewRequest';
import { OwnRequest } from './OwnRequest';

/** Shows a new request, an own one, or the mentor's answer to one. */
export function MentoringRequestDetailsScreen() {
  const { user, request, mentoringRegions } = useRouteParams<'MentoringScreen', 'MentorTab', 'MentoringRequestDetailsScreen'>();
  const isMentor = useAppSelector(selectUser)?.isMentor;
  return (
    <KeyboardScrollView contentContainerClassName="gap-4 pb-10">
      <MemberHeader sender={user} isMentoring />
      <View className="gap-4 px-4">
        {!request && <NewRequest mentor={user} mentoringRegions={mentoringRegions} />}
        {request && <Written request={request}>{isMentor ? <MentorsAnswer mentee={user} request={request} /> : <OwnRequest request={request} />}</Written>}
      </View>
    </KeyboardScrollView>
  );
}

function Written({ request: { text, ...files }, children }: { request: MentoringRequest; children: ReactNode }) {
  const { invitaionText } = useLanguage().mentoring.requests;
  return (
    <>
      <Text role="heading" aria-level={2} className="font-heading-bold text-base text-text">{invitaionText}</Text>
      {text ? <Text selectable className="rounded-card border border-surface bg-background-primary p-4 font-regular text-base text-text">{text}</Text> : null}
      <AttachmentsGallery images={files.images} videos={files.videos} documents={files.documents} />
      <View>{children}</View>
    </>
  );
}

import type { UserProfile } from '@/api/UserProfile';
import { theme } from '@/platform/config';
import { changeRequest, selectMentoringRequests } from '@/state/mentoring/mentoring';
import { showResponse } from '@/state/response';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';
import { useMentorRequest } from '@/ui/people/useMentorRequest';
import { ButtonBackground } from '@/ui/press/ButtonBackground';

/** Asks the member to be a mentor, or withdraws that request. */
export function MentoringButton({ member }: { member: UserProfile }) {
  const { requests: texts } = useLanguage().mentoring;
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectUser);
  const { outgoingRequests, mentors } = useAppSelector(selectMentoringRequests);
  const { ask } = useMentorRequest(member);
  const request = outgoingRequests.find(({ receiver, status }) => receiver._id === member._id && status === 'sent');
  if (!user || user.isMentor || !member.mentoringActive || mentors.length > 0) return null;
  if (!request) return <ButtonBackground label={texts.sendRequest} onPress={ask} />;

  const withdraw = async () => {
    await dispatch(changeRequest({ request, status: 'cancelled' })).unwrap();
    dispatch(showResponse({ message: texts.requestRetracted }));
  };
  return <ButtonBackground label={texts.cancelSendingRequest} background={theme.ERROR_PRIMARY} onPress={withdraw} />;
}

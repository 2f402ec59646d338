import type { MentoringMember } from '@/api/mentoring';
import { navigationService } from '@/navigation/navigationService';
import { selectMentoringRequests } from '@/state/mentoring/mentoring';
import { requestLimit } from '@/state/mentoring/requests';
import { showResponse } from '@/state/response';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';

/** Opens a new request to the mentor, or says why there can't be one now. */
export function useMentorRequest(mentor: MentoringMember, mentoringRegions?: string[]) {
  const { mentoringScreen: texts } = useLanguage();
  const dispatch = useAppDispatch();
  const limit = requestLimit(useAppSelector(selectMentoringRequests), mentor._id);
  const ask = () => {
    if (limit === 'asked') return;
    if (limit) return void dispatch(showResponse({ message: texts[limit] }));
    const params = { user: mentor, mentoringRegions, backRoute: navigationService.here() };
    navigationService.navigate('MentoringScreen', { screen: 'MentorTab', params: { screen: 'MentoringRequestDetailsScreen', params } });
  };
  return { isLimited: limit !== undefined, ask };
}

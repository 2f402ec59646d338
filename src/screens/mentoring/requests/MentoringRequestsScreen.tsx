import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { usePull } from '@/state/lists/usePull';
import { getMentoringRequests, selectMentoringState } from '@/state/mentoring/mentoring';
import { isFinished } from '@/state/mentoring/requests';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';
import { PagedList } from '@/ui/lists/PagedList';
import { section } from '@/ui/lists/section';
import { SectionTitle } from '@/ui/lists/SectionTitle';
import { EmptyProfile } from '../EmptyProfile';
import { MenteeSearchItem } from './MenteeSearchItem';
import { useUntoldChanges } from './useUntoldChanges';

export function MentoringRequestsScreen() {
  const { requests: texts } = useLanguage().mentoring;
  const dispatch = useAppDispatch();
  const isOpen = useIsFocused();
  const isMentor = useAppSelector(selectUser)?.isMentor ?? false;
  const { requests, requestsOpening: { id, loading, failed, reason } } = useAppSelector(selectMentoringState);
  useUntoldChanges();

  const load = () => dispatch(getMentoringRequests());
  useEffect(() => {
    if (isOpen) void dispatch(getMentoringRequests());
  }, [dispatch, isOpen]);
  const pull = usePull(load);

  const { incomingRequests, outgoingRequests, mentees, mentors } = requests;
  const current = (isMentor ? mentees : mentors).filter((request) => !isFinished(request));
  const items = isMentor
    ? [...section(texts.mentorIncoming, incomingRequests), ...section(texts.mentorCurrent, current)]
    : [...section(texts.menteeOutgoing, outgoingRequests), ...section(texts.menteeCurrent, current)];
  const list = { items, loading, failed, reason, hasMore: id === null, loadMore: () => void load(), ...pull };

  return (
    <EmptyProfile>
      <PagedList
        list={list}
        renderItem={(row) => ('title' in row ? <SectionTitle title={row.title} /> : <MenteeSearchItem request={row} isMentor={isMentor} />)}
      />
    </EmptyProfile>
  );
}

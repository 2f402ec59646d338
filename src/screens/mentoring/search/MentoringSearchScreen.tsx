import { useQuery } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { mentoringFindMentor, type Criterion, type MentoringData, type MentoringSearchCriteria } from '@/api/mentoring';
import { queryClient } from '@/api/queryClient';
import { config } from '@/platform/config';
import type { ListHandle } from '@/platform/lists/WindowedList';
import { selectCommonState } from '@/state/common';
import { wholeAnswer } from '@/state/lists/wholeAnswer';
import { useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { PagedList } from '@/ui/lists/PagedList';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { Advice } from '../Advice';
import { BaseData } from '../BaseData';
import { EmptyProfile } from '../EmptyProfile';
import { MentorBranches } from '../MentorBranches';
import { MentorSearchItem } from './MentorSearchItem';

const nothing: MentoringSearchCriteria = { mentoringRegions: [], topics: [], departments: [] };

const useMentors = (asked?: MentoringSearchCriteria) =>
  useQuery({
    queryKey: ['mentors', asked],
    queryFn: async () => (await mentoringFindMentor(asked ?? nothing)).list ?? [],
    enabled: asked !== undefined,
  }, queryClient);

export const MentoringSearchScreen = () => (
  <EmptyProfile>
    <BaseData>{(data) => <Search data={data} />}</BaseData>
  </EmptyProfile>
);

/** Finds mentors by region, topics and department. The hits stay until a criterion changes. */
function Search({ data: { mentoringRegions, topics, departments } }: { data: MentoringData }) {
  const { search: texts } = useLanguage().mentoring;
  const { show_all_mentors } = useAppSelector(selectCommonState);
  const [criteria, setCriteria] = useState(nothing);
  const [searched, setSearched] = useState<MentoringSearchCriteria>();
  const showsAll = show_all_mentors && Object.values(criteria).every((values) => values.length === 0);
  const asked = showsAll ? { mentoringRegions, topics, departments } : searched;
  const answer = useMentors(asked);
  const { data: mentors = [], isFetching, refetch } = answer;
  const isReady = criteria.mentoringRegions.length > 0 && (!config.VUD_MENTORING || criteria.topics.length > 0);

  /** Scrolls to the hits, which stand below the criteria. */
  const view = useRef<ListHandle>(null);
  const isAnswered = searched !== undefined && !isFetching;
  useEffect(() => {
    if (isAnswered) view.current?.showRow(0);
  }, [isAnswered]);

  const field = (type: Criterion, options: string[], limit?: number) => (
    <MentorBranches
      type={type}
      options={options}
      limit={limit}
      values={criteria[type]}
      onChange={(values) => {
        setCriteria({ ...criteria, [type]: values });
        setSearched(undefined);
      }}
    />
  );
  return (
    <PagedList
      handle={view}
      list={{ ...wholeAnswer(answer), items: mentors }}
      empty={asked ? undefined : <></>}
      header={
        <View className="gap-6 p-4">
          <Advice>{texts.description}</Advice>
          {field('mentoringRegions', mentoringRegions, 1)}
          {config.VUD_MENTORING && field('topics', topics, 3)}
          {field('departments', departments)}
          <ButtonBackground label={texts.searchBtn} disabled={!isReady} onPress={() => (searched ? refetch({ cancelRefetch: false }) : setSearched(criteria))} />
        </View>
      }
      renderItem={(user) => <MentorSearchItem user={user} searchEntries={criteria} />}
    />
  );
}

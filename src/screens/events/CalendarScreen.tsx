import { useInfiniteQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { View } from 'react-native';
import type { EventRecord } from '@/api/EventRecord';
import { getEventsList, type Skip } from '@/api/events';
import { queryClient } from '@/api/queryClient';
import { setEvents } from '@/state/events/eventsActions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { EventItem } from '@/ui/events/EventItem';
import { formatDate } from '@/ui/events/formatDate';
import { HeaderBar } from '@/ui/frame/HeaderBar';
import { Layout } from '@/ui/frame/Layout';
import { PagedList } from '@/ui/lists/PagedList';

const start: Skip = { recurring: 0, regular: 0 };
const keyOf = ({ _id, startDate }: EventRecord) => `${_id} ${startDate}`;

/** What is coming up. */
export function CalendarScreen() {
  const { screenTitles } = useLanguage();
  const dispatch = useAppDispatch();
  const items = useAppSelector(({ events }) => events.eventList);
  const agenda = useInfiniteQuery(
    {
      queryKey: ['eventList', 'all'],
      initialPageParam: start,
      queryFn: ({ pageParam }) => getEventsList({ ...pageParam, status: 'all' }),
      getNextPageParam: ({ Data = [], skip = start, total = 0 }) => (Data.length > 0 && skip.recurring + skip.regular < total ? skip : undefined),
    },
    queryClient,
  );
  const { data, isFetching, isError, hasNextPage, fetchNextPage, refetch } = agenda;

  useEffect(() => {
    if (data) dispatch(setEvents(data.pages.flatMap(({ Data = [] }) => Data), 'eventList'));
  }, [data, dispatch]);

  const list = {
    items, loading: isFetching, failed: isError, hasMore: hasNextPage || !data,
    loadMore: () => void (data ? fetchNextPage() : refetch()),
    refresh: () => void refetch(),
  };
  return (
    <Layout headerComponent={<HeaderBar title={screenTitles.eventTitle} />}>
      <PagedList
        list={list}
        keyOf={keyOf}
        renderItem={(event) => <View className="px-4 pt-3"><EventItem event={event} date={formatDate(event.startDate)} /></View>}
      />
    </Layout>
  );
}

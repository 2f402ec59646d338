import { useQuery } from '@tanstack/react-query';
import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import { getBirthdayEvents, getEvents, type BirthdayEntry } from '@/api/events';
import type { EventRecord } from '@/api/EventRecord';
import { queryClient } from '@/api/queryClient';
import { setEventParams, setEvents } from '@/state/events/eventsActions';
import { reasonOf } from '@/state/reasonOf';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { EventItem } from '@/ui/events/EventItem';
import { PagedList } from '@/ui/lists/PagedList';
import { BirthItem } from './BirthItem';
import { dayOf, entriesByDay } from './eventDays';
import { MonthGrid } from './MonthGrid';

type Entry = EventRecord | BirthdayEntry;
const isBirthday = (entry: Entry): entry is BirthdayEntry => 'birthday' in entry;
const keyOf = (entry: Entry) => (isBirthday(entry) ? entry.id : `${entry._id} ${entry.startDate}`);

/** The month of the chosen day, and below it what is on that day. */
export function MonthView({ chosen, today, status }: { chosen: Date; today: Date; status: string }) {
  const dispatch = useAppDispatch();
  const events = useAppSelector((state) => state.events.events);
  const [month, year] = [chosen.getMonth() + 1, chosen.getFullYear()];
  const answer = useQuery({ queryKey: ['events', month, year, status], queryFn: () => getEvents(month, year, status) }, queryClient);
  const birthdays = useQuery({ queryKey: ['birthdayData', month, year, status], queryFn: () => getBirthdayEvents(month, year) }, queryClient);
  useLayoutEffect(() => void dispatch(setEvents(answer.data ?? [], 'events')), [dispatch, answer.data]);

  const entries = entriesByDay(events, birthdays.data?.Data ?? []);
  const day = entries.get(dayOf(chosen));
  const choose = (date: Date) => dispatch(setEventParams({ day: date.getDate(), month: date.getMonth() + 1, year: date.getFullYear() }));

  const failed = [answer, birthdays].filter(({ isError }) => isError);
  const list = {
    items: [...(day?.events ?? []), ...(day?.birthdays ?? [])],
    about: dayOf(chosen),
    loading: answer.isLoading || birthdays.isLoading,
    failed: failed.length > 0,
    reason: reasonOf(failed[0]?.error),
    hasMore: false,
    loadMore: () => failed.forEach(({ refetch }) => void refetch()),
  };
  return (
    <PagedList<Entry>
      list={list}
      keyOf={keyOf}
      header={<MonthGrid chosen={chosen} today={today} onChoose={choose} entries={entries} />}
      empty={<></>}
      renderItem={(entry) => <View className="px-4 pb-3">{isBirthday(entry) ? <BirthItem user={entry} /> : <EventItem event={entry} />}</View>}
    />
  );
}

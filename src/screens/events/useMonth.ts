import { useQuery } from '@tanstack/react-query';
import { useLayoutEffect } from 'react';
import { getBirthdayEvents, getEvents } from '@/api/events';
import { queryClient } from '@/api/queryClient';
import { setEvents } from '@/state/events/eventsActions';
import { wholeAnswer } from '@/state/lists/wholeAnswer';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { entriesByDay } from './eventDays';

/** The events and birthdays of a month, sorted by day. */
export function useMonth(start: number, status: string) {
  const [month, year] = [new Date(start).getMonth() + 1, new Date(start).getFullYear()];
  const dispatch = useAppDispatch();
  const events = useAppSelector((state) => state.events.events);
  const answer = useQuery({ queryKey: ['events', month, year, status], queryFn: () => getEvents(month, year, status) }, queryClient);
  const birthdays = useQuery({ queryKey: ['birthdayData', month, year, status], queryFn: () => getBirthdayEvents(month, year) }, queryClient);
  useLayoutEffect(() => void dispatch(setEvents(answer.data ?? [], 'events')), [dispatch, answer.data]);

  return { entries: entriesByDay(start, events, birthdays.data?.Data), answer: wholeAnswer(answer, birthdays) };
}

import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { Text, View } from 'react-native';
import type { EventRecord } from '@/api/EventRecord';
import { getEventsList, type Skip } from '@/api/events';
import type { ListHandle } from '@/platform/lists/WindowedList';
import { setEvents } from '@/state/events/eventsActions';
import { usePagedList, type PagedSource } from '@/state/lists/usePagedList';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useLanguageContext } from '@/texts/LanguageContext';
import { EventItem } from '@/ui/events/EventItem';
import { PagedList } from '@/ui/lists/PagedList';
import { dayInWords } from '@/ui/words/dayInWords';
import { agendaRows, dayOf, earlierStart, type AgendaRow } from './eventDays';

const idOf = ({ _id, startDate }: EventRecord) => `${_id} ${startDate}`;
const keyOf = ({ key }: AgendaRow) => key;

interface Props {
  status: string;
  today: Date;
  /** The row that was on top when the list was left. */
  startAt?: number;
  onLeave: (place: number) => void;
}

export function Agenda({ status, ...view }: Props) {
  const dispatch = useAppDispatch();
  const list = usePagedList<EventRecord, Skip>({
    question: ['eventList', status],
    idOf,
    load: async (_page, before) => {
      const { Data, total, skip: next } = await getEventsList({ recurring: 0, regular: 0, ...before?.next, status });
      return { items: Data, total, next };
    },
  });
  const { items } = list;
  useLayoutEffect(() => void dispatch(setEvents(items, 'eventList')), [dispatch, items]);
  return <AgendaList source={list} {...view} />;
}

function DayHeading({ date }: { date: Date }) {
  const { langId } = useLanguageContext();
  return (
    <View className="min-w-[70px] self-center rounded-full bg-active px-3 py-0.5">
      <Text role="heading" className="text-center font-medium text-sm text-white">{dayInWords(date, langId, 'short day')}</Text>
    </View>
  );
}

function AgendaList({ source, today, startAt, onLeave }: Omit<Props, 'status'> & { source: PagedSource<EventRecord> }) {
  const events = useAppSelector((state) => state.events.eventList);
  const list = useRef<ListHandle>(null);
  const leave = useEffectEvent(() => onLeave(list.current?.place() ?? 0));
  useLayoutEffect(() => () => leave(), []);
  const rows = agendaRows(events, today, source.hasMore);
  return (
    <PagedList
      list={{ ...source, items: rows }}
      keyOf={keyOf}
      startAt={startAt}
      handle={list}
      renderItem={({ date, event }) => (
        <View className="px-4 pt-3">{event ? <EventItem event={event} date={earlierStart(event, dayOf(date))} /> : <DayHeading date={date} />}</View>
      )}
    />
  );
}

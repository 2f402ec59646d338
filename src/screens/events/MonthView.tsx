import { useDeferredValue } from 'react';
import { View } from 'react-native';
import type { BirthdayEntry } from '@/api/events';
import type { EventRecord } from '@/api/EventRecord';
import { setEventParams } from '@/state/events/eventsActions';
import { useAppDispatch } from '@/state/store';
import { EventItem } from '@/ui/events/EventItem';
import { PagedList } from '@/ui/lists/PagedList';
import { BirthItem } from './BirthItem';
import { dayOf, earlierStart } from './eventDays';
import { MonthGrid } from './MonthGrid';
import { useMonth } from './useMonth';

type Entry = EventRecord | BirthdayEntry;
const isBirthday = (entry: Entry): entry is BirthdayEntry => 'birthday' in entry;
const keyOf = (entry: Entry) => (isBirthday(entry) ? entry.id : `${entry._id} ${entry.startDate}`);

export function MonthView({ chosen, today, status }: { chosen: Date; today: Date; status: string }) {
  const dispatch = useAppDispatch();
  /** The chosen day is marked at once. Its cards, and the days of another month, are drawn afterwards. */
  const listed = useDeferredValue(dayOf(chosen));
  const month = useDeferredValue(new Date(chosen.getFullYear(), chosen.getMonth()).getTime());
  const { entries, answer } = useMonth(month, status);
  const choose = (date: Date) => dispatch(setEventParams({ day: date.getDate(), month: date.getMonth() + 1, year: date.getFullYear() }));

  const { events = [], birthdays = [] } = entries.get(listed) ?? {};
  const renderEntry = (entry: Entry) => (
    <View className="px-4 pb-3">{isBirthday(entry) ? <BirthItem user={entry} /> : <EventItem event={entry} date={earlierStart(entry, listed)} />}</View>
  );
  return (
    <PagedList<Entry>
      list={{ ...answer, items: [...events, ...birthdays], about: String(listed) }}
      keyOf={keyOf}
      header={<MonthGrid month={month} chosen={chosen} today={today} onChoose={choose} entries={entries} />}
      empty={<></>}
      renderItem={renderEntry}
    />
  );
}

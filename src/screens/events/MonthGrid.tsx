import { useRef } from 'react';
import { Text, View, type GestureResponderEvent } from 'react-native';
import { theme } from '@/platform/config';
import { ArrowKeys } from '@/platform/press/ArrowKeys';
import { useLanguage, useLanguageContext } from '@/texts/LanguageContext';
import { IconButton } from '@/ui/press/IconButton';
import { dateObj } from '@/ui/words/dateObj';
import { dayInWords } from '@/ui/words/dayInWords';
import { DayCell } from './DayCell';
import { dayOf, weeksOf, type DayEntries } from './eventDays';

interface Props {
  /** The start of the month whose days are drawn. It follows `chosen` a moment later. */
  month: number;
  chosen: Date;
  today: Date;
  onChoose: (day: Date) => void;
  entries: ReadonlyMap<number, DayEntries>;
}

export function MonthGrid({ month, chosen, today, onChoose, entries }: Props) {
  const { eventLabels } = useLanguage();
  const { langId } = useLanguageContext();
  const touch = useRef({ pageX: 0, pageY: 0 });
  const { dayNamesShort } = dateObj[langId];
  const nameOf = (month: Date) => dayInWords(month, langId, 'month');

  const monthBeside = (step: number) => {
    const first = new Date(chosen.getFullYear(), chosen.getMonth() + step, 1);
    return nameOf(first) === nameOf(today) ? today : first;
  };
  const arrow = (step: -1 | 1) => (
    <IconButton
      icon={step < 0 ? 'chevron-left' : 'chevron-right'}
      size={28}
      color={theme.TEXT_PRIMARY}
      label={nameOf(monthBeside(step))}
      onPress={() => onChoose(monthBeside(step))}
    />
  );
  const startSwipe = ({ nativeEvent: { changedTouches: [finger] } }: GestureResponderEvent) => {
    touch.current = { pageX: finger?.pageX ?? 0, pageY: finger?.pageY ?? 0 };
  };
  const endSwipe = ({ nativeEvent: { changedTouches: [finger] } }: GestureResponderEvent) => {
    const { pageX, pageY } = touch.current;
    const way = (finger?.pageX ?? pageX) - pageX;
    if (Math.abs(way) > 60 && Math.abs(way) > 2 * Math.abs((finger?.pageY ?? pageY) - pageY)) onChoose(monthBeside(way > 0 ? -1 : 1));
  };

  return (
    <View
      className="overflow-hidden rounded-t-[10px] px-1 pb-2 web:touch-pan-y"
      onTouchStart={startSwipe}
      onTouchEnd={endSwipe}
    >
      <View className="flex-row items-center justify-between">
        {arrow(-1)}
        <Text role="heading" className="font-heading-bold text-lg text-text">{nameOf(chosen)}</Text>
        {arrow(1)}
      </View>
      <View className="flex-row bg-background-primary py-1">
        {[1, 2, 3, 4, 5, 6, 0].map((day) => (
          <Text key={day} className="flex-1 text-center font-medium text-xs text-text">{dayNamesShort[day]}</Text>
        ))}
      </View>
      <ArrowKeys role="radiogroup" aria-label={eventLabels.eventStartLabel} choose={false} columns={7} className="flex-row flex-wrap">
        {weeksOf(month).map((date) => {
          const day = dayOf(date);
          return (
            <DayCell
              key={day}
              time={date.getTime()}
              entries={entries.get(day)}
              isToday={day === dayOf(today)}
              isChosen={day === dayOf(chosen)}
              isOutside={date.getMonth() !== new Date(month).getMonth()}
              onChoose={onChoose}
            />
          );
        })}
      </ArrowKeys>
    </View>
  );
}

import { Text, View } from 'react-native';
import { theme } from '@/platform/config';
import { useLanguage, useLanguageContext } from '@/texts/LanguageContext';
import { cn } from '@/ui/cn';
import { Touchable } from '@/ui/press/Touchable';
import { dayInWords } from '@/ui/words/dayInWords';
import type { DayEntries } from './eventDays';

const Count = ({ count, className }: { count: number; className: string }) =>
  count > 0 ? (
    <View className={cn('absolute -top-[9px] h-4 min-w-4 items-center justify-center rounded-full px-0.5', className)}>
      <Text allowFontScaling={false} className="font-bold text-[10px] leading-[14px] text-white">{count}</Text>
    </View>
  ) : null;

const nothingOn: DayEntries = { events: [], birthdays: [] };

interface Props {
  /** The start of the day. A date would be a new object each time, and draw all days anew. */
  time: number;
  entries?: DayEntries;
  isToday: boolean;
  isChosen: boolean;
  /** The day belongs to the month before or after. */
  isOutside: boolean;
  onChoose: (date: Date) => void;
}

/** A day of the month, with the number of its events at the right and of its birthdays at the left. */
export function DayCell({ time, entries = nothingOn, isToday, isChosen, isOutside, onChoose }: Props) {
  const { screenTitles, profileDetails } = useLanguage();
  const { langId } = useLanguageContext();
  const date = new Date(time);
  const [events, birthdays] = [entries.events.length, entries.birthdays.length];
  const isFilled = isToday || (!isOutside && events + birthdays > 0);
  const spoken = [dayInWords(date, langId), events > 0 && `${screenTitles.eventDetailsTitle}: ${events}`, birthdays > 0 && `${profileDetails.birthdayLabel}: ${birthdays}`];
  return (
    <Touchable role="radio" label={spoken.filter(Boolean).join(', ')} aria-checked={isChosen} onPress={() => onChoose(date)} className="w-[14.28%] min-w-0 items-center rounded-tile">
      <View className={cn('rounded-full border-2 p-0.5', isChosen ? 'border-touchable shadow-card' : 'border-transparent')}>
        <View className="h-6 w-6 items-center justify-center rounded-full web:h-auto web:min-h-6 web:w-auto web:min-w-6" style={isFilled && { backgroundColor: isToday ? theme.TOUCHABLE_PRIMARY : theme.COLOR_SECONDARY }}>
          <Text numberOfLines={1} adjustsFontSizeToFit className={cn('font-medium text-sm web:text-[14px] web:leading-[21px]', isFilled ? 'text-white' : isOutside ? 'text-muted/60' : 'text-muted')}>{date.getDate()}</Text>
        </View>
      </View>
      <View pointerEvents="none" className="absolute h-6 w-6">
        <Count count={birthdays} className="-left-[9px] bg-[#757575]" />
        <Count count={events} className="-right-[9px] bg-error" />
      </View>
    </Touchable>
  );
}

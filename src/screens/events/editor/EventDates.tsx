import { useState } from 'react';
import { Text, View } from 'react-native';
import { theme } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { cn } from '@/ui/cn';
import { ErrorLabel } from '@/ui/fields/ErrorLabel';
import { fieldBox } from '@/ui/fields/fieldBox';
import { Label } from '@/ui/fields/Label';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/press/Touchable';
import { configDate } from '@/ui/words/configDate';
import { setTime } from '@/ui/words/setTime';
import { DateTimePicker, type DateTimeSelection, type Wheel } from './DateTimePicker';
import { firstEnd } from './eventForm';

const icons: Record<Wheel['mode'], IconName> = { date: 'calendar-month-outline', time: 'clock-outline' };

interface Props extends DateTimeSelection {
  /** What a press on "add an end" begins with. */
  newEnd?: (start: Date) => Date;
  error?: string;
  onChange: (dates: DateTimeSelection) => void;
}

/** Start and end of an event or of a part of it. */
export function EventDates({ startDate, endDate, newEnd = firstEnd, error, onChange }: Props) {
  const { eventLabels: texts } = useLanguage();
  const [wheel, setWheel] = useState<Wheel>();

  const field = (name: Wheel['field'], mode: Wheel['mode'], label: string, text = '') => (
    <Touchable label={`${label}: ${text}`} onPress={() => setWheel({ field: name, mode })} className={cn(fieldBox, 'w-0 bg-white', mode === 'date' ? 'flex-[3]' : 'flex-[2]')}>
      <Text className="shrink font-regular text-base text-text">{text}</Text>
      <Icon name={icons[mode]} size={20} color={theme.ICON_BORDER} />
    </Touchable>
  );
  const moment = (name: Wheel['field'], label: string, date: Date) => (
    <View>
      <Label>{label}</Label>
      <View className="flex-row gap-3">
        {field(name, 'date', label, configDate(date))}
        {field(name, 'time', label, setTime(date))}
      </View>
    </View>
  );

  return (
    <View className="w-full gap-3">
      {moment('startDate', texts.eventStartLabel, startDate)}
      {endDate ? moment('endDate', texts.eventEndLabel, endDate) : (
        <Touchable hasText onPress={() => onChange({ startDate, endDate: newEnd(startDate) })} className="self-start px-3">
          <Text className="font-medium text-sm text-active">{texts.addEndDate}</Text>
        </Touchable>
      )}
      {error ? <ErrorLabel>{error}</ErrorLabel> : null}
      {wheel && <DateTimePicker startDate={startDate} endDate={endDate} opensAt={wheel} onSubmit={onChange} onClose={() => setWheel(undefined)} />}
    </View>
  );
}

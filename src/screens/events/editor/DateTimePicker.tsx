import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { DateWheel } from '@/platform/fields/DateWheel';
import { useLanguage } from '@/texts/LanguageContext';
import { cn } from '@/ui/cn';
import { DialogFrame } from '@/ui/dialogs/DialogFrame';
import { SaveBar } from '@/ui/dialogs/SaveBar';
import { Checkbox } from '@/ui/fields/Checkbox';
import { Touchable } from '@/ui/press/Touchable';
import { configDate } from '@/ui/words/configDate';
import { setTime } from '@/ui/words/setTime';
import { useToday } from '@/ui/words/useToday';
import { firstEnd } from './eventForm';

export interface DateTimeSelection {
  startDate: Date;
  /** Missing if the event shows no end. */
  endDate?: Date;
}

export interface Wheel {
  field: keyof DateTimeSelection;
  mode: 'date' | 'time';
}

interface Props extends DateTimeSelection {
  opensAt: Wheel;
  onSubmit: (dates: DateTimeSelection) => void;
  onClose: () => void;
}

export function DateTimePicker({ startDate, endDate, opensAt, onSubmit, onClose }: Props) {
  const { datePickerComponent, eventLabels: texts, key2 } = useLanguage();
  const today = useToday();
  const [start, setStart] = useState(startDate);
  /** The end comes back when it is switched on again. */
  const [ownEnd, setEnd] = useState(endDate);
  const [hasEnd, setHasEnd] = useState(Boolean(endDate));
  const [wheel, setWheel] = useState({ ...opensAt, presses: 0 });

  const turnsStart = wheel.field === 'startDate';
  /** A later start takes the end along, but only while it's turned: the wheel may pass dates that nobody means. */
  const end = turnsStart && ownEnd && ownEnd < start ? start : ownEnd;
  const errors = {
    startDate: start.getTime() !== startDate.getTime() && start < today ? texts.errorDate : '',
    endDate: hasEnd && end && end < start ? texts.startAfterEndError : '',
  };
  const turnTo = (field: Wheel['field'], mode: Wheel['mode']) => {
    setEnd(end);
    setWheel({ field, mode, presses: wheel.presses + 1 });
  };
  const switchEnd = () => {
    if (hasEnd) setWheel({ ...wheel, field: 'startDate' });
    setEnd(end ?? firstEnd(start));
    setHasEnd(!hasEnd);
  };
  const save = () => {
    if (errors.startDate || errors.endDate) return;
    onSubmit({ startDate: start, endDate: hasEnd ? end : undefined });
    onClose();
  };

  const row = (field: keyof DateTimeSelection, label: string, date: Date) => {
    const chip = (mode: Wheel['mode'], text = '') => (
      <Touchable
        label={`${label}: ${text}`}
        aria-expanded={wheel.field === field && wheel.mode === mode}
        onPress={() => turnTo(field, mode)}
        className={cn('rounded-tile border border-transparent bg-surface px-3', wheel.field === field && wheel.mode === mode && 'border-active')}
      >
        <Text className="font-regular text-base text-text">{text}</Text>
      </Touchable>
    );
    return (
      <View>
        <View className="flex-row flex-wrap items-center justify-end gap-2 px-4">
          <Text className={cn('grow font-regular text-base text-text', errors[field] && 'text-error')}>{label}</Text>
          <View className="flex-row gap-2">
            {chip('date', configDate(date))}
            {chip('time', setTime(date))}
          </View>
        </View>
        {errors[field] ? <Text role="alert" className="px-4 pt-1 font-regular text-xs text-error">{errors[field]}</Text> : null}
        {wheel.field === field && (
          <View className="py-3">
            <DateWheel
              key={wheel.presses}
              date={date}
              onChange={turnsStart ? setStart : setEnd}
              mode={wheel.mode}
              locale={key2}
              names={datePickerComponent}
              lastYear={today.getFullYear() + 10}
            />
          </View>
        )}
      </View>
    );
  };

  return (
    <DialogFrame
      title={datePickerComponent.date}
      header={<SaveBar title={datePickerComponent.date} onCancel={onClose} onSave={save} />}
      onClose={onClose}
      onTapBeside={save}
      className="bg-white"
    >
      <ScrollView className="shrink grow-0" contentContainerClassName="gap-3 py-4" keyboardShouldPersistTaps="handled">
        {row('startDate', texts.eventStartLabel, start)}
        {hasEnd && end && row('endDate', texts.eventEndLabel, end)}
        <View className="px-3"><Checkbox label={texts.addEndDate} isChecked={hasEnd} setIsChecked={switchEnd} /></View>
      </ScrollView>
    </DialogFrame>
  );
}

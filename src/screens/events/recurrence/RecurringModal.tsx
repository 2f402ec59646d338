import { useState } from 'react';
import { Platform, Text, View } from 'react-native';
import { theme } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { weekdayArray } from '@/texts/recurrence/RecurrenceTexts';
import { shortWeekday } from '@/texts/recurrence/shortWeekday';
import { useSpokenNames } from '@/texts/spokenNames';
import { cn } from '@/ui/cn';
import { Modal } from '@/ui/dialogs/Modal';
import { configRRules, eFrequency, positionsOf, weekdayOf, type RecurringRulesForm } from '@/ui/events/recurrence/configRRules';
import { DatePicker } from '@/ui/fields/DatePicker';
import { EntryField } from '@/ui/fields/EntryField';
import { Label } from '@/ui/fields/Label';
import { RadioButton } from '@/ui/fields/RadioButton';
import { RadioGroup } from '@/ui/fields/RadioGroup';
import { SelectWrapper } from '@/ui/fields/SelectWrapper';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { IconButton } from '@/ui/press/IconButton';
import { Touchable } from '@/ui/press/Touchable';
import { configDate } from '@/ui/words/configDate';

const presets = ['SINGLE', 'DAILY', 'WEEKLY', 'MONTHLY', 'YEARLY', 'CUSTOM'] as const;
const rhythms = ['DAILY', 'WEEKLY', 'MONTHLY', 'YEARLY'] as const;

const startingRule = (startDate: Date): RecurringRulesForm => ({
  interval: 1, freq: eFrequency.DAILY, bysetpos: 0, count: 1, endType: 'none', until: startDate, byweekday: [weekdayOf(startDate)],
});

const countOf = (text: string) => text.slice(0, 3).replace(/^0/, '1').replace(/\D/g, '');

interface Props {
  isOpen: boolean;
  startDate: Date;
  setConfig: (rule: RecurringRulesForm) => void;
  onClose: () => void;
}

/** Offers the usual rhythms, and a rule of one's own, which is still there when the dialog opens again. */
export function RecurringModal({ isOpen, startDate, setConfig, onClose }: Props) {
  const { rrEventLabels: texts, btn } = useLanguage();
  const spoken = useSpokenNames();
  const [isCustom, setIsCustom] = useState(false);
  const [rule, setRule] = useState(() => startingRule(startDate));
  const [picksEnd, setPicksEnd] = useState(false);
  const { freq, interval = '', bysetpos = 0, count = '', endType = 'none', until, byweekday = [] } = rule;
  const change = (changes: RecurringRulesForm) => setRule({ ...rule, ...changes });

  const close = () => {
    setIsCustom(false);
    onClose();
  };
  const save = (chosen: RecurringRulesForm) => {
    setConfig(chosen);
    close();
  };
  const choose = (preset: (typeof presets)[number]) => {
    if (preset === 'CUSTOM') return setIsCustom(true);
    const start = startingRule(startDate);
    const chosen = { ...start, freq: eFrequency[preset] };
    setRule(preset === 'SINGLE' ? start : chosen); // a custom rule begins with a rhythm
    save(chosen);
  };

  const list = presets.map((preset) => (
    <Touchable key={preset} hasText onPress={() => choose(preset)} className="border-b border-surface px-2 py-2">
      <Text className="font-regular text-base text-text">{texts[preset].regular}</Text>
    </Touchable>
  ));
  if (!isCustom) return <Modal isOpen={isOpen} handleClose={close} modalTitle={texts.title}>{list}</Modal>;

  const step = interval || 1;
  const inMonth = (position: number) =>
    position
      ? texts.repeatedMonthlyBySetPos({ day: texts[weekdayOf(startDate)], interval: step, bysetpos: position })
      : texts.repeatedMonthly({ day: String(startDate.getDate()), interval: step });
  const switchDay = (day: string) => change({ byweekday: byweekday.includes(day) ? byweekday.filter((each) => each !== day) : [day, ...byweekday] });
  const chooseRhythm = (chosen: eFrequency) => change({ freq: chosen, ...(chosen === eFrequency.MONTHLY && { byweekday: [weekdayOf(startDate)] }) });
  const chooseLastDay = () => {
    change({ endType: 'until' });
    setPicksEnd(true);
  };
  const end = (value: typeof endType, label: string, onChange?: () => void) => (
    <RadioButton item={{ label, value }} checked={endType === value} onChange={onChange ?? (() => change({ endType: value }))} />
  );
  const back = <IconButton icon="chevron-left" label={spoken('back')} color={theme.BUTTON_SECONDARY} onPress={() => setIsCustom(false)} />;

  return (
    <Modal isOpen={isOpen} handleClose={close} modalTitle={texts.title} leftContent={back}>
      <View className="gap-4">
        <View>
          <Label>{texts.interval}</Label>
          <EntryField aria-label={texts.interval} value={String(interval)} onChangeText={(typed) => change({ interval: typed })} />
        </View>
        <SelectWrapper value={freq} onValueChange={chooseRhythm}>
          <SelectWrapper.Trigger>{texts[rhythms.find((each) => eFrequency[each] === freq) ?? 'DAILY'].single}</SelectWrapper.Trigger>
          <SelectWrapper.List>
            {rhythms.map((each) => <SelectWrapper.Item key={each} value={eFrequency[each]}>{texts[each].single}</SelectWrapper.Item>)}
          </SelectWrapper.List>
        </SelectWrapper>
        {freq === eFrequency.MONTHLY && (
          <SelectWrapper value={bysetpos} onValueChange={(position: number) => change({ bysetpos: position })}>
            <SelectWrapper.Trigger>{inMonth(bysetpos)}</SelectWrapper.Trigger>
            <SelectWrapper.List>
              {[0, ...positionsOf(startDate)].map((each) => <SelectWrapper.Item key={each} value={each}>{inMonth(each)}</SelectWrapper.Item>)}
            </SelectWrapper.List>
          </SelectWrapper>
        )}
        {freq === eFrequency.WEEKLY && (
          <View className="flex-row flex-wrap justify-center gap-1">
            {weekdayArray.map((day) => (
              <Touchable
                key={day}
                role="checkbox"
                aria-checked={byweekday.includes(day)}
                label={texts[day]}
                onPress={() => switchDay(day)}
                className={cn('w-[22%] items-center rounded-full border border-border px-1', byweekday.includes(day) && 'border-active bg-active')}
              >
                <Text className={cn('font-medium text-sm text-text', byweekday.includes(day) && 'text-white')}>{shortWeekday(texts, day)}</Text>
              </Touchable>
            ))}
          </View>
        )}
        <Text className="text-center font-regular text-sm text-text">{configRRules({ startDate, rules: rule, labels: texts }).recurringLabel}</Text>
        <RadioGroup label={texts.title}>
          {end('none', texts.neverEnds)}
          <View className="flex-row items-center gap-2">
            <View>{end('count', texts.after)}</View>
            <EntryField
              aria-label={texts.after}
              keyboardType="numeric"
              value={String(count)}
              // Whoever only passes by with the Tab key hasn't chosen it.
              tabIndex={Platform.OS === 'web' && endType !== 'count' ? -1 : undefined}
              onFocus={() => change({ endType: 'count' })}
              onChangeText={(typed) => change({ count: countOf(typed) })}
              onBlur={() => Number(count) < 1 && change({ count: 1 })}
              className="w-20 text-center"
            />
            <Text className="shrink font-regular text-base text-text">{Number(count) > 1 ? texts.times : texts.time}</Text>
          </View>
          {end('until', `${texts.on.charAt(0).toUpperCase()}${texts.on.slice(1)} ${configDate(until) ?? ''}`, chooseLastDay)}
        </RadioGroup>
        <View className="items-center"><ButtonBackground buttonWidth={250} label={btn.saveBtn} onPress={() => save(rule)} /></View>
      </View>
      {picksEnd && (
        <DatePicker
          showModal
          modalName="until"
          date={until ? new Date(until) : startDate}
          minimumDate={startDate}
          dateHandler={(_name, day) => change({ endType: 'until', until: day })}
          modalHandler={() => setPicksEnd(false)}
        />
      )}
    </Modal>
  );
}

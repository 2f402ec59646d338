import { Fragment, useState } from 'react';
import { Text, View } from 'react-native';
import { useLanguage } from '@/texts/LanguageContext';
import { DialogFrame } from '@/ui/dialogs/DialogFrame';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { DateInput } from './DateInput';
import { moveToDay, typeDate, wrongParts, type DatePart } from './typedDate';

interface Props<Name> {
  showModal: boolean;
  dateHandler: (modalName: Name, date: Date) => void;
  modalHandler: () => void;
  /** Given back to `dateHandler`, so that one handler serves several pickers. */
  modalName: Name;
  /** The date at the start. Its time of day is kept. */
  date?: Date | null;
  /** An earlier `date` begins here, by default today. With null it stays as it is. */
  minimumDate?: Date | null;
}

const lengths = { day: 2, month: 2, year: 4 };
const parts = ['day', 'month', 'year'] as const;

function startDate(date: Date | null | undefined, minimumDate: Date | null | undefined) {
  const today = new Date();
  const [start, least] = [date ?? today, minimumDate === undefined ? today : minimumDate];
  return least && least > start ? least : start;
}

const midnight = () => new Date(new Date().setHours(0, 0, 0, 0));

export function DatePicker<Name>({ showModal, dateHandler, modalHandler, modalName, date, minimumDate }: Props<Name>) {
  const { datePicker, datePickerComponent: texts, btn } = useLanguage();
  const [typed, setTyped] = useState(() => typeDate(startDate(date, minimumDate)));
  const [focused, setFocused] = useState<DatePart>();
  const [wrong, setWrong] = useState<DatePart[]>([]);

  const type = (part: DatePart, text: string) => {
    if (text.length <= lengths[part]) setTyped({ ...typed, [part]: text });
  };
  const focus = (part: DatePart) => {
    setFocused(part);
    setWrong(wrong.filter((each) => each !== part));
  };
  const accept = () => {
    const mistakes = wrongParts(typed);
    setWrong(mistakes);
    if (mistakes.length > 0) return;
    setFocused(undefined);
    dateHandler(modalName, moveToDay(date ?? midnight(), typed));
    modalHandler();
  };

  return (
    <DialogFrame isOpen={showModal} title={datePicker.selectDateLabel} onClose={modalHandler} className="bg-primary">
      <View className="gap-5 px-4 pb-2 pt-5">
        <View className="flex-row gap-2">
          {parts.map((part) => (
            <Fragment key={part}>
              {part !== 'day' && <Text className="pt-3 font-regular text-base text-text">.</Text>}
              <DateInput
                value={typed[part]}
                placeholder={texts[part]}
                error={wrong.includes(part) ? texts.wrongDate : ''}
                isFocused={focused === part}
                selectTextOnFocus
                autoCapitalize="none"
                onChangeText={(text) => type(part, text)}
                onFocus={() => focus(part)}
                onBlur={() => setFocused(undefined)}
                onSubmitEditing={accept}
              />
            </Fragment>
          ))}
        </View>
        <ButtonBackground label={btn.ok} onPress={accept} />
      </View>
    </DialogFrame>
  );
}

import { getIn, type FormikErrors, type FormikProps, type FormikTouched } from 'formik';
import { Text, View } from 'react-native';
import { theme } from '@/platform/config';
import { selectCommonState } from '@/state/common';
import { useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { Checkbox } from '@/ui/fields/Checkbox';
import { FormInput } from '@/ui/fields/FormInput';
import { mistakeIn, mistakesIn } from '@/ui/fields/mistakes';
import { initialSurvey, type SurveyQuestionFormValues } from '@/ui/polls/initialSurvey';
import { Survey } from '@/ui/polls/Survey';
import { ActionButton } from '@/ui/press/ActionButton';
import { EventDates } from './EventDates';
import { fiveMinutesLater, formatCurrency, type EventFormValues, type EventPartFormValues } from './eventForm';
import { FormPlace } from './FormPlace';

interface Props extends Pick<FormikProps<EventFormValues>, 'handleChange' | 'handleBlur' | 'setFieldValue'> {
  idx: number;
  values: EventPartFormValues;
  errors?: FormikErrors<EventPartFormValues> | string;
  touched?: FormikTouched<EventPartFormValues>;
  deletePart: (idx: number) => void;
}

const Heading = ({ title, removal, onRemove }: { title: string; removal: string; onRemove: () => void }) => (
  <View className="flex-row flex-wrap items-center justify-between">
    <Text role="heading" aria-level={2} className="font-heading-bold text-base text-text">{title}</Text>
    <ActionButton variant="text" size="sm" textColor={theme.ERROR_PRIMARY} text={removal} onPress={onRemove} />
  </View>
);

export function PartForm({ idx, values, errors, touched, handleChange, handleBlur, setFieldValue, deletePart }: Props) {
  const { eventLabels: texts, btn, global } = useLanguage();
  const { event_participants_limitation, events_options_possible } = useAppSelector(selectCommonState);
  const { start, end, price = '', maxMembers = 0, questions = [] } = values;
  const path = `parts[${idx}]`;
  const change = (changes: Partial<EventPartFormValues>) => void setFieldValue(path, { ...values, ...changes });
  const setQuestion = (place: number, question: SurveyQuestionFormValues) => change({ questions: questions.map((each, index) => (index === place ? question : each)) });
  /** Whoever only passes by the field changes nothing. */
  const completePrice = () => {
    const completed = formatCurrency(String(price));
    if (completed !== price) change({ price: completed });
  };
  const removal = (name: string) => `${name} ${btn.clearBtn.toLowerCase()}`;

  // A save touches all fields: only the wrong ones are drawn anew.
  const mistake = (name: string) => (getIn(touched, name) ? mistakeIn(errors, name) : undefined);
  const field = (name: 'title' | 'location' | 'description' | 'maxMembers', placeholder: string, keyboardType?: 'decimal-pad') => (
    <FormPlace name={`${path}.${name}`}>
      <FormInput
        name={`${path}.${name}`}
        placeholder={placeholder}
        keyboardType={keyboardType}
        value={values[name]}
        onChange={handleChange(`${path}.${name}`)}
        onBlur={handleBlur(`${path}.${name}`)}
        error={mistake(name)}
        touched
      />
    </FormPlace>
  );

  return (
    <View className="w-full gap-1 border-l-4 border-border pl-3 web:[contain-intrinsic-size:auto_1500px] web:[content-visibility:auto]">
      <Heading title={texts.parts.part} removal={removal(texts.parts.part)} onRemove={() => deletePart(idx)} />
      {field('title', texts.titleLabel)}
      <FormPlace name={`${path}.end`}>
        <EventDates
          startDate={start}
          endDate={end}
          newEnd={fiveMinutesLater}
          error={mistakeIn(errors, 'end')}
          onChange={(dates) => change({ start: dates.startDate, end: dates.endDate })}
        />
      </FormPlace>
      {field('location', texts.locationLabel)}
      {field('description', texts.descLabel)}
      {event_participants_limitation !== 0 && (
        <>
          <Checkbox label={texts.participantLabel} isChecked={maxMembers !== 0} setIsChecked={() => change({ maxMembers: maxMembers === 0 ? event_participants_limitation : 0 })} />
          {maxMembers !== 0 && field('maxMembers', texts.maximalParticipants, 'decimal-pad')}
        </>
      )}
      <View className="flex-row items-center gap-3">
        <View className="flex-1">
          <FormInput
            name={`${path}.price`}
            placeholder={global.price}
            keyboardType="decimal-pad"
            value={price}
            onChange={handleChange(`${path}.price`)}
            onBlur={completePrice}
          />
        </View>
        <Text className="font-regular text-base text-text">{global.eur}</Text>
      </View>
      {questions.map((question, place) => (
        <FormPlace key={place} name={`${path}.questions[${place}]`}>
          <View className="mb-3 gap-2 rounded-card bg-surface p-3">
            <Heading
              title={`${texts.parts.questionnaire} ${place + 1}`}
              removal={removal(texts.parts.questionnaire)}
              onRemove={() => change({ questions: questions.filter((_question, index) => index !== place) })}
            />
            <Survey
              values={question}
              setValues={(changed) => setQuestion(place, changed)}
              handleChange={(name) => handleChange(name)}
              handleBlur={(name) => handleBlur(name)}
              errors={mistakesIn(errors, `questions[${place}]`)}
              touched={getIn(errors, `questions[${place}]`) && getIn(touched, `questions[${place}]`)}
              surveyIdx={place}
              namePrefix={path}
              addNewOption={() => setQuestion(place, { ...question, options: [...question.options, { title: '' }] })}
              parentComponent="eventPart"
            />
          </View>
        </FormPlace>
      ))}
      {events_options_possible && (
        <View className="items-start"><ActionButton variant="text" text={texts.parts.addQuestionnaire} onPress={() => change({ questions: [...questions, initialSurvey()] })} /></View>
      )}
    </View>
  );
}

import { getIn, type FormikErrors, type FormikTouched } from 'formik';
import { View } from 'react-native';
import { theme } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { Checkbox } from '@/ui/fields/Checkbox';
import { FormInput } from '@/ui/fields/FormInput';
import { mistakeIn } from '@/ui/fields/mistakes';
import { SelectWrapper } from '@/ui/fields/SelectWrapper';
import { Icon } from '@/ui/icons/Icon';
import { Button } from '@/ui/press/Button';
import { RemoveButton } from '@/ui/press/RemoveButton';
import { Touchable } from '@/ui/press/Touchable';
import type { SurveyQuestionFormValues } from './initialSurvey';

const types = { post: ['single', 'multi', 'quiz'], eventPart: ['single', 'multi', 'freeText'] } as const;

interface Props {
  values: SurveyQuestionFormValues;
  setValues: (question: SurveyQuestionFormValues) => unknown;
  handleChange: (fieldName: string) => (text: string) => void;
  handleBlur: (fieldName: string) => (event: unknown) => void;
  errors?: FormikErrors<SurveyQuestionFormValues>;
  touched?: FormikTouched<SurveyQuestionFormValues>;
  surveyIdx: number;
  /** The path of the record that holds the form's `questions`; empty at the top. */
  namePrefix: string;
  addNewOption: () => void;
  parentComponent: keyof typeof types;
}

/** Edits one question of a poll, a quiz or an event's registration. */
export function Survey({ values, setValues, handleChange, handleBlur, errors, touched, surveyIdx, namePrefix, addNewOption, parentComponent }: Props) {
  const { eventLabels: { parts: texts } } = useLanguage();
  const { type, text, options, isAnonym = false } = values;
  const path = `${namePrefix && `${namePrefix}.`}questions[${surveyIdx}]`;
  const isQuiz = type === 'quiz';

  const markCorrect = (place: number) => setValues({ ...values, options: options.map((option, index) => ({ ...option, correctAnswer: index === place })) });
  const removeOption = (place: number) => setValues({ ...values, options: options.filter((_option, index) => index !== place) });
  /** A quiz is anonymous by default. */
  const chooseType = (chosen: typeof type) => {
    if (chosen !== type) setValues({ ...values, type: chosen, isAnonym: parentComponent === 'post' ? chosen === 'quiz' : isAnonym });
  };

  return (
    <View className="w-full">
      <FormInput
        name={`${path}.text`}
        placeholder={texts.question}
        value={text}
        onChange={handleChange(`${path}.text`)}
        onBlur={handleBlur(`${path}.text`)}
        error={errors?.text}
        touched={touched?.text}
      />
      <SelectWrapper value={type} onValueChange={chooseType}>
        <SelectWrapper.Trigger placeholder={texts.questionnaireType}>{texts[type]}</SelectWrapper.Trigger>
        <SelectWrapper.List>
          {types[parentComponent].map((each, index, { length }) => (
            <SelectWrapper.Item key={each} value={each} withSeparator={index < length - 1}>{texts[each]}</SelectWrapper.Item>
          ))}
        </SelectWrapper.List>
      </SelectWrapper>
      {type !== 'freeText' && (
        <>
          <View className="mt-4">
            {options.map(({ title, correctAnswer = false }, place) => (
              <View key={place} className="flex-row items-start">
                {isQuiz && (
                  <Touchable
                    role="radio"
                    aria-checked={correctAnswer}
                    label={`${texts.option} ${place + 1}`}
                    onPress={() => markCorrect(place)}
                    className="mt-6 items-center"
                  >
                    <View
                      className="h-7 w-7 items-center justify-center rounded-full border-[1.5px]"
                      style={{ borderColor: correctAnswer ? theme.BUTTON_PRIMARY : theme.ICON_BORDER }}
                    >
                      {correctAnswer && <Icon name="check" size={22} color={theme.BUTTON_PRIMARY} />}
                    </View>
                  </Touchable>
                )}
                <View className="flex-1">
                  <FormInput
                    name={`${path}.options[${place}].title`}
                    placeholder={`${texts.option} ${place + 1}`}
                    value={title}
                    onChange={handleChange(`${path}.options[${place}].title`)}
                    onBlur={handleBlur(`${path}.options[${place}].title`)}
                    error={mistakeIn(errors, `options[${place}].title`)}
                    touched={getIn(touched, `options[${place}].title`)}
                  />
                </View>
                {options.length > 2 && (
                  <RemoveButton
                    icon="close-circle-outline"
                    size={28}
                    color={theme.ICON_BORDER}
                    of={`${texts.option} ${place + 1}`}
                    onPress={() => removeOption(place)}
                    className="mt-6"
                  />
                )}
              </View>
            ))}
          </View>
          <Button label={texts.addOption} onPress={addNewOption} />
          <Checkbox
            label={isQuiz ? texts.isAnonymQuiz : texts.isAnonym}
            isChecked={isAnonym}
            setIsChecked={() => setValues({ ...values, isAnonym: !isAnonym })}
          />
        </>
      )}
    </View>
  );
}

import { Text, View } from 'react-native';
import { useLanguage } from '@/texts/LanguageContext';
import { Modal } from '@/ui/dialogs/Modal';
import { mistakesIn } from '@/ui/fields/mistakes';
import { useKeptForm } from '@/ui/fields/useKeptForm';
import { surveyValidation } from '@/ui/fields/validations';
import { Button } from '@/ui/press/Button';
import { initialSurvey, type SurveyQuestionFormValues } from './initialSurvey';
import { Survey } from './Survey';

interface Props {
  /** The owner of the text that the poll belongs to. */
  owner: string;
  poll?: SurveyQuestionFormValues;
  onSave: (poll: SurveyQuestionFormValues) => void;
  onGiveUp: () => void;
  /** Called by the way back: the poll is kept for the next time. */
  onHide: () => void;
}

export function PollEditor({ owner, poll = initialSurvey(), onSave, onGiveUp, onHide }: Props) {
  const language = useLanguage();
  const { eventLabels, surveys, btn, invalidInputs } = language;
  const form = useKeptForm(`${owner}/poll`, {
    initialValues: { questions: [poll] },
    validationSchema: surveyValidation(language),
    onSubmit: ({ questions: [saved] }) => saved && onSave(saved),
  });
  const [question = poll] = form.values.questions;
  const errors = mistakesIn<SurveyQuestionFormValues>(form.errors, 'questions[0]');
  const setQuestion = (changed: SurveyQuestionFormValues) => form.setFieldValue('questions', [changed]);
  const isUnmarked = question.type === 'quiz' && !question.options.some(({ correctAnswer }) => correctAnswer);

  return (
    <Modal isOpen handleClose={onGiveUp} onHide={onHide} modalTitle={question.type === 'quiz' ? eventLabels.parts.quiz : surveys.createModalTitle}>
      <Survey
        values={question}
        setValues={setQuestion}
        handleChange={(name) => form.handleChange(name)}
        handleBlur={(name) => form.handleBlur(name)}
        errors={errors}
        touched={form.touched.questions?.[0]}
        surveyIdx={0}
        namePrefix=""
        addNewOption={() => setQuestion({ ...question, options: [...question.options, { title: '' }] })}
        parentComponent="post"
      />
      {form.submitCount > 0 && isUnmarked && (
        <Text role="alert" className="mb-3 px-3 font-regular text-sm text-error">{invalidInputs.selectCorrectAnswer}</Text>
      )}
      <View className="mt-2"><Button variant="filled" label={btn.saveBtn} onPress={() => form.submitForm()} /></View>
    </Modal>
  );
}

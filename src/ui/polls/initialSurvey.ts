import type { PollOption, PollQuestion } from '@/api/PostRecord';

export interface SurveyQuestionFormValues extends PollQuestion {
  text: string;
  type: NonNullable<PollQuestion['type']>;
  options: (PollOption & { title: string })[];
}

export const initialSurvey = (): SurveyQuestionFormValues => ({ type: 'single', text: '', isAnonym: false, options: [{ title: '' }, { title: '' }] });

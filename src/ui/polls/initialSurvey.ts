import type { PollOption, PollQuestion } from '@/api/PostRecord';

/** A question as a form holds it. */
export interface SurveyQuestionFormValues extends PollQuestion {
  text: string;
  type: NonNullable<PollQuestion['type']>;
  options: (PollOption & { title: string })[];
}

/** What a new poll starts from. */
export const initialSurvey = (): SurveyQuestionFormValues => ({ type: 'single', text: '', isAnonym: false, options: [{ title: '' }, { title: '' }] });

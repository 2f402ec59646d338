import { View } from 'react-native';
import type { PostRecord } from '@/api/PostRecord';
import { SurveyPost } from './SurveyPost';
import { SurveyPostOld } from './SurveyPostOld';

interface Props {
  type: 'post' | 'comment';
  record: Pick<PostRecord, '_id' | 'questions' | 'survey' | 'surveyQuestion' | 'multiAnswer'>;
  isOwner?: boolean;
}

/** The polls of a post or comment. It may have one of each kind, today's and the older. */
export function Polls({ type, record, isOwner }: Props) {
  const { _id, questions = [], survey, surveyQuestion, multiAnswer } = record;
  const [question] = questions;
  return (
    <>
      {question?.text ? (
        <View className="px-4">
          <SurveyPost question={question} postId={_id} type={type} showProgress isOwner={isOwner} />
        </View>
      ) : null}
      {survey?.length ? (
        <View className="px-4">
          <SurveyPostOld postId={_id} type={type} content={surveyQuestion} survey={survey} multiAnswer={multiAnswer} />
        </View>
      ) : null}
    </>
  );
}

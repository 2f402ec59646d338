import { useState } from 'react';
import { Text, View } from 'react-native';
import type { SurveyOption } from '@/api/PostRecord';
import { renewComments, surveyCommentsAddVote, surveyCommentsGetVotes, surveyCommentsRemoveVote } from '@/state/comments';
import { renewPost, surveyAddVote, surveyGetVotes, surveyRemoveVote } from '@/state/news/news';
import { ownId } from '@/state/session/me';
import { useAppDispatch, type AppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { Button } from '@/ui/press/Button';
import { PollOptions } from './PollOptions';
import { chosenBy, percentages } from './pollResults';
import { SurveyOptionRow } from './SurveyOptionRow';
import { SurveyVotes } from './SurveyVotes';
import { useBallot } from './useBallot';

const places = {
  post: (dispatch: AppDispatch, postId: string) => ({
    add: (optionId: string) => dispatch(surveyAddVote({ postId, optionId })).unwrap(),
    remove: (optionId: string) => dispatch(surveyRemoveVote({ postId, optionId })).unwrap(),
    getVotes: (optionId: string, page: number) => dispatch(surveyGetVotes({ postId, optionId, page, limit: 15 })).unwrap(),
    renew: () => dispatch(renewPost(postId)),
  }),
  comment: (dispatch: AppDispatch, commentId: string) => ({
    add: (optionId: string) => dispatch(surveyCommentsAddVote({ commentId, optionId })).unwrap(),
    remove: (optionId: string) => dispatch(surveyCommentsRemoveVote({ commentId, optionId })).unwrap(),
    getVotes: (optionId: string, page: number) => dispatch(surveyCommentsGetVotes({ commentId, optionId, page, limit: 15 })).unwrap(),
    renew: () => dispatch(renewComments(commentId)),
  }),
};

interface Props {
  content?: string;
  survey: SurveyOption[];
  multiAnswer?: boolean;
  postId: string;
  type: keyof typeof places;
}

/** A poll of the older kind. None is created any more, but many posts have one. */
export function SurveyPostOld({ content, survey, multiAnswer = false, postId, type }: Props) {
  const { surveys } = useLanguage();
  const dispatch = useAppDispatch();
  const [votersOpen, setVotersOpen] = useState(false);
  const { getVotes, ...requests } = places[type](dispatch, postId);
  const pollId = `${type} ${postId}`;
  const ballot = useBallot({ id: pollId, own: chosenBy(ownId(), survey), multi: multiAnswer, ...requests });

  const options = survey.map(({ _id, title, voters = [] }) => ({ _id, title, votersCount: voters.length }));
  const shares = percentages(options.map(({ votersCount }) => votersCount));
  const getVoters = async (optionId: string, page: number) => {
    const votes = await getVotes(optionId, page);
    return votes.map(({ user, time }) => ({ ...(typeof user === 'string' ? { _id: user } : user), date: time }));
  };

  return (
    <View className="gap-3">
      <View>
        <Text className="font-bold text-base text-text">{content}</Text>
        <Text className="font-regular text-xs text-muted">{multiAnswer ? surveys.chooseOptions.multiple : surveys.chooseOptions.single}</Text>
      </View>
      <PollOptions label={content} multi={multiAnswer}>
        {survey.map((option, index) => (
          <SurveyOptionRow
            key={option._id}
            option={option}
            share={shares[index] ?? 0}
            role={multiAnswer ? 'checkbox' : 'radio'}
            isChosen={ballot.isChosen(option._id)}
            isOpen={ballot.isOpen(option._id)}
            onPress={() => ballot.vote(option._id)}
          />
        ))}
      </PollOptions>
      <Button label={surveys.checkVotes} variant="secondary" onPress={() => setVotersOpen(true)} />
      {votersOpen && (
        <SurveyVotes
          pollId={pollId}
          surveyTitle={content}
          options={[...options].sort((one, other) => other.votersCount - one.votersCount)}
          getVoters={getVoters}
          handleModal={() => setVotersOpen(false)}
        />
      )}
    </View>
  );
}

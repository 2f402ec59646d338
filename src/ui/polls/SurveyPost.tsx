import { useState } from 'react';
import { Text, View } from 'react-native';
import { addVoteComments, listVotesComments, removeVoteComments } from '@/api/comments';
import type { PollQuestion } from '@/api/PostRecord';
import { addVote, getVotes, removeVote } from '@/api/posts';
import { modifyComments, renewComments } from '@/state/comments';
import { changePoll, renewPost } from '@/state/news/news';
import { ownId } from '@/state/session/me';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { Button } from '@/ui/press/Button';
import { PollOptionRow } from './PollOptionRow';
import { PollOptions } from './PollOptions';
import { chosenBy, countVoters, optionLook, percentages, sumOf } from './pollResults';
import { SurveyVotes } from './SurveyVotes';
import { useBallot } from './useBallot';

interface Polled {
  _id: string;
  questions?: PollQuestion[];
}

const places = {
  post: { addVote, removeVote, getVotes, take: (post: Polled) => changePoll(post) },
  comment: {
    addVote: addVoteComments,
    removeVote: removeVoteComments,
    getVotes: listVotesComments,
    take: ({ _id, questions }: Polled) => modifyComments({ _id, questions }),
  },
};

interface Props {
  question: PollQuestion;
  type: keyof typeof places;
  postId: string;
  showProgress?: boolean;
  isOwner?: boolean;
}

export function SurveyPost({ question, type, postId, showProgress = false, isOwner = false }: Props) {
  const { surveys, eventLabels: { parts } } = useLanguage();
  const dispatch = useAppDispatch();
  const [votersOpen, setVotersOpen] = useState(false);
  const { _id = '', text, type: kind, isAnonym = false, options = [] } = question;
  const place = places[type];
  const own = chosenBy(ownId(), options);
  const isMulti = kind === 'multi';
  const pollId = `${type} ${postId} ${_id}`;
  const ballot = useBallot<Polled>({
    id: pollId,
    own,
    multi: isMulti,
    add: (optionId) => place.addVote(postId, _id, optionId),
    remove: (optionId) => place.removeVote(postId, optionId),
    take: (answer) => dispatch(place.take(answer)),
    renew: () => (type === 'post' ? dispatch(renewPost(postId)) : dispatch(renewComments(postId))),
  });

  /** The server gives all voters at once. With `zorv`, a row opens the member's page. */
  const getVoters = async (optionId: string, page: number) =>
    page === 1 ? (await place.getVotes(postId, optionId)).map((voter) => ({ zorv: [], ...voter })) : [];

  const isQuiz = kind === 'quiz';
  const isSolved = isQuiz && own.length > 0;
  const counts = options.map(countVoters);
  const shares = percentages(counts);
  const total = sumOf(counts);
  const showsResults = !isQuiz || isSolved || isOwner;
  const isClosed = !showsResults || (isAnonym && !isOwner);

  return (
    <View className="gap-3">
      <View>
        <Text className="font-medium text-base text-text">{text}</Text>
        {isAnonym && <Text className="font-regular text-xs text-muted">{isQuiz ? parts.isAnonymQuiz : parts.isAnonym}</Text>}
      </View>
      {kind !== 'freeText' && (
        <PollOptions label={text} multi={isMulti}>
          {options.map((option, index) => {
            const isChosen = ballot.isChosen(option._id);
            const look = optionLook(option, isChosen, isSolved);
            return (
              <PollOptionRow
                key={option._id}
                title={option.title}
                look={look}
                bar={isSolved ? look.tone : 'chosen'}
                share={showsResults ? shares[index] : undefined}
                showProgress={showProgress}
                role={isMulti ? 'checkbox' : 'radio'}
                isChosen={isChosen}
                isOpen={ballot.isOpen(option._id)}
                disabled={isSolved || (isQuiz && ballot.isBusy)}
                onPress={() => ballot.vote(option._id)}
              />
            );
          })}
        </PollOptions>
      )}
      <Button
        label={`${total} ${total === 1 ? surveys.votes.single : surveys.votes.multiple}`}
        variant={isClosed ? 'text' : 'secondary'}
        disabled={isClosed}
        onPress={() => setVotersOpen(true)}
      />
      {votersOpen && (
        <SurveyVotes
          pollId={pollId}
          surveyTitle={text}
          options={options.map(({ _id: optionId = '', title }, index) => ({ _id: optionId, title, votersCount: counts[index] ?? 0 }))}
          getVoters={getVoters}
          handleModal={() => setVotersOpen(false)}
        />
      )}
    </View>
  );
}

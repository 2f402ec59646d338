import { Text, View } from 'react-native';
import type { EventRecord } from '@/api/EventRecord';
import { unvoteEventPart, voteEventPart } from '@/api/events';
import type { PollOption, PollQuestion } from '@/api/PostRecord';
import { theme } from '@/platform/config';
import { changePart } from '@/state/events/changePart';
import { isMe } from '@/state/session/me';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { cn } from '@/ui/cn';
import { organizes } from '@/ui/events/attendance';
import { Icon } from '@/ui/icons/Icon';
import { useBallot } from '@/ui/polls/useBallot';
import { Touchable } from '@/ui/press/Touchable';
import { FreeTextInput } from './FreeTextInput';

interface Props {
  question: PollQuestion;
  partId: string;
  event: EventRecord;
}

const isOwn = ({ voters = [] }: PollOption) => voters.some(({ user }) => isMe(user));

function Options({ question: { _id = '', type, options = [] }, event }: Props) {
  const dispatch = useAppDispatch();
  const multi = type === 'multi';
  const { isChosen, isOpen, vote } = useBallot({
    id: `event/${_id}`,
    own: options.filter(isOwn).flatMap((option) => option._id ?? []),
    multi,
    add: (optionId) => dispatch(changePart(event, () => voteEventPart(event._id, optionId))),
    remove: (optionId) => dispatch(changePart(event, () => unvoteEventPart(event._id, optionId))),
  });
  return options.map((option) => (
    <Touchable
      key={option._id}
      hasText
      role={multi ? 'checkbox' : 'radio'}
      aria-checked={isChosen(option._id)}
      onPress={() => vote(option._id)}
      className="flex-row items-center justify-start gap-2"
    >
      <View className={cn('h-6 w-6 items-center justify-center rounded-full border border-border', isChosen(option._id) && 'border-active bg-active', isOpen(option._id) && 'opacity-60')}>
        {isChosen(option._id) && <Icon name="check" size={16} color="white" />}
      </View>
      <Text className="flex-1 font-regular text-sm text-text">{option.title}</Text>
    </Touchable>
  ));
}

export function PartQuestion(props: Props) {
  const { question, partId, event } = props;
  const { eventLabels: { parts: texts } } = useLanguage();
  const { _id, text, type = 'single', options = [] } = question;
  const answer = options.find(isOwn);
  return (
    <View className="gap-1 pt-1">
      <Text className="font-bold text-sm text-text">{text}</Text>
      <Text className="font-regular text-xs text-muted">{texts[type]}</Text>
      {type === 'freeText' ? <FreeTextInput key={answer?._id} answerId={answer?._id} value={answer?.title} questionId={_id} partId={partId} event={event} /> : <Options {...props} />}
      {type === 'freeText' && organizes(event) && (
        <View className="gap-1 pt-1">
          <View className="flex-row flex-wrap items-center gap-1">
            <Text className="font-bold text-sm text-text">{texts.allAnswers}</Text>
            <Icon name="information-outline" size={16} color={theme.TEXT_SECONDARY} />
            <Text className="font-regular text-xs text-muted">{texts.visibleForCreators}</Text>
          </View>
          {options.map(({ _id, title }) => <Text key={_id} selectable className="font-regular text-sm text-text">{title}</Text>)}
        </View>
      )}
    </View>
  );
}

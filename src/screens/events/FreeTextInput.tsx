import { View } from 'react-native';
import type { EventRecord } from '@/api/EventRecord';
import { unvoteFreeText, voteFreeText } from '@/api/events';
import { theme } from '@/platform/config';
import { selectDraft } from '@/state/drafts/writing';
import { changePart } from '@/state/events/changePart';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { FormInput } from '@/ui/fields/FormInput';
import { useKept } from '@/ui/fields/useKept';
import { ActionButton } from '@/ui/press/ActionButton';

interface Props {
  /** The id of the member's answer. It has to be deleted before there can be another one. */
  answerId?: string;
  value?: string;
  questionId?: string;
  partId: string;
  event: EventRecord;
}

export function FreeTextInput({ answerId, value = '', questionId, partId, event }: Props) {
  const { btn, eventLabels: { parts: texts } } = useLanguage();
  const dispatch = useAppDispatch();
  const owner = `answer/${partId}/${questionId}`;
  const [typed = '', setText, sendKept] = useKept<string>(owner);
  const isSending = useAppSelector((state) => selectDraft(state, owner).isSending);
  const text = answerId ? value : typed;

  const send = async () => {
    if (!answerId) return sendKept(() => dispatch(changePart(event, () => voteFreeText(event._id, partId, text))));
    await dispatch(changePart(event, () => unvoteFreeText(event._id, partId, answerId)));
    if (typed.trim() === value) setText(undefined); // the answer was sent, though no response came
  };

  return (
    <View className="flex-row items-center gap-2">
      <View className="flex-1">
        <FormInput name="answer" value={text} onChange={setText} placeholder={texts.yourAnswer} disabled={Boolean(isSending || answerId)} />
      </View>
      <ActionButton
        text={answerId ? btn.clearBtn : btn.sendBtn}
        variant={answerId ? 'error' : 'default'}
        onPress={send}
        styleButton={answerId || text ? undefined : { backgroundColor: theme.ICON_BORDER }}
      />
    </View>
  );
}

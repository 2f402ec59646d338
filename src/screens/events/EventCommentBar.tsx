import { useState } from 'react';
import { getEventComments, type CommentNotificationType } from '@/api/comments';
import type { EventRecord } from '@/api/EventRecord';
import { addEventComment, clearEventComments } from '@/state/comments';
import { reloadPlaces } from '@/state/events/places';
import { isMe, ownId } from '@/state/session/me';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { hasArrived } from '@/ui/comments/hasArrived';
import { AlertModal } from '@/ui/dialogs/AlertModal';
import { RadioButton } from '@/ui/fields/RadioButton';
import { RadioGroup } from '@/ui/fields/RadioGroup';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { noteArrival } from '@/ui/writing/isSame';
import { useWriting } from '@/ui/writing/useWriting';
import { WritingBar } from '@/ui/writing/WritingBar';

/** The creator's comments go to everybody. Other members choose who is told, once somebody takes part. */
export function EventCommentBar({ event, onSent }: { event: EventRecord; onSent: () => void }) {
  const { post, eventLabels } = useLanguage();
  const dispatch = useAppDispatch();
  const [asksWhom, setAsksWhom] = useState(false);
  const { _id: eventId, sender, members = [], acceptedGuests = [] } = event;
  const writing = useWriting(`event/${eventId}`, Infinity); // of any length
  const { send: sendDraft } = writing;

  const send = async (notificationType: CommentNotificationType) => {
    setAsksWhom(false);
    const isSent = await sendDraft(async ({ text: content, images, videos, documents, sentAt }) => {
      const comment = { event_id: eventId, commenter: ownId(), content, me: ownId(), notificationType, images, videos, documents };
      if (sentAt && hasArrived(comment, sentAt, await getEventComments(eventId, 1, 10))) return void dispatch(clearEventComments());
      noteArrival(await dispatch(addEventComment({ eventId, comment })).unwrap());
    });
    if (isSent) onSent();
    else void dispatch(reloadPlaces(event)); // the event may have been cancelled meanwhile
  };
  const decide = () => {
    if (isMe(sender)) void send('all');
    else if (members.length + acceptedGuests.length === 0) void send('organizers-only');
    else setAsksWhom(true);
  };

  return (
    <>
      <WritingBar writing={writing} placeholder={post.sendComment} onSend={decide} />
      {asksWhom && <WhomToTell texts={eventLabels.modalComment} onSend={send} onClose={() => setAsksWhom(false)} />}
    </>
  );
}

interface QuestionProps {
  texts: ReturnType<typeof useLanguage>['eventLabels']['modalComment'];
  onSend: (notificationType: CommentNotificationType) => void;
  onClose: () => void;
}

function WhomToTell({ texts, onSend, onClose }: QuestionProps) {
  const [chosen, setChosen] = useState<CommentNotificationType>('organizers-only');
  const options: { label: string; value: CommentNotificationType }[] = [
    { label: texts.optionNone, value: 'organizers-only' },
    { label: texts.optionAll, value: 'all' },
  ];
  return (
    <AlertModal showModal showCloseBtn modalHandler={onClose} modalTitle={texts.title} message={texts.message}>
      <RadioGroup label={texts.title} className="mb-4">
        {options.map((item) => <RadioButton key={item.value} item={item} checked={item.value === chosen} onChange={setChosen} />)}
      </RadioGroup>
      <ButtonBackground label={texts.button} onPress={() => onSend(chosen)} />
    </AlertModal>
  );
}

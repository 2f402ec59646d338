import { useEffect, useEffectEvent } from 'react';
import { Text, View } from 'react-native';
import type { CommentRecord } from '@/api/CommentRecord';
import { getComments, getReplies } from '@/api/comments';
import { theme } from '@/platform/config';
import { addComment, addReply, clearComments } from '@/state/comments';
import { selectDraft, write, type Draft } from '@/state/drafts/writing';
import { renewPost, shownPost } from '@/state/news/news';
import { ownId } from '@/state/session/me';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { useSpokenNames } from '@/texts/spokenNames';
import { hasArrived } from '@/ui/comments/hasArrived';
import { fullName } from '@/ui/people/fullName';
import type { SurveyQuestionFormValues } from '@/ui/polls/initialSurvey';
import { usePollDraft } from '@/ui/polls/usePollDraft';
import { IconButton } from '@/ui/press/IconButton';
import { noteArrival } from '@/ui/writing/isSame';
import { useWriting } from '@/ui/writing/useWriting';
import { WritingBar } from '@/ui/writing/WritingBar';

interface WithComment {
  poll?: SurveyQuestionFormValues;
  replyTo?: CommentRecord;
}

interface Props {
  postId: string;
  /** Called when a comment stands in the list. A reply stands below its comment, where the member is reading. */
  onSent: () => void;
}

const ownerOf = (postId: string) => `comments/${postId}`;

const changeAlong =
  (postId: string, change: (along: WithComment) => WithComment): AppThunk =>
  (dispatch, getState) => {
    const { along = {} } = selectDraft(getState(), ownerOf(postId)) as Draft<WithComment>;
    dispatch(write({ owner: ownerOf(postId), along: change(along) }));
  };
/** For the list, which doesn't read the draft: each letter would draw the screen anew. */
export const beginReply = (postId: string, replyTo: CommentRecord) => changeAlong(postId, (along) => ({ ...along, replyTo }));

export function CommentBar({ postId, onSent }: Props) {
  const { post: texts } = useLanguage();
  const spoken = useSpokenNames();
  const dispatch = useAppDispatch();
  const isThere = useAppSelector(({ news }) => shownPost.read(news, postId).record !== null);
  const commenter = ownId();
  const writing = useWriting<WithComment>(ownerOf(postId));
  const { owner, text, hasFiles, along = {}, setAlong, send: sendDraft } = writing;
  const { poll, replyTo } = along;
  const { bar, editor } = usePollDraft(owner, poll, (changed) => setAlong({ replyTo, poll: changed }));

  /** A reply without a text is given up: the next visit begins with a comment. */
  const leave = useEffectEvent(() => {
    if (replyTo && !text && !hasFiles) setAlong(poll && { poll });
  });
  useEffect(() => () => leave(), []);

  const send = async () => {
    const isSent = await sendDraft(async ({ text: content, along: sent = {}, images, videos, documents, sentAt }) => {
      const answered = sent.replyTo?._id;
      const questions = sent.poll && !answered ? [sent.poll] : [];
      const comment = { post_id: postId, commenter, content, questions, documents, videos, images };
      if (sentAt && hasArrived(comment, sentAt, await (answered ? getReplies(answered, 1) : getComments(postId, 1)))) return void dispatch(clearComments());
      const request = answered ? dispatch(addReply({ comment: { ...comment, commentedEntityId: answered } })) : dispatch(addComment({ comment }));
      noteArrival(await request.unwrap());
    });
    if (!isSent) return void dispatch(renewPost(postId));
    if (!replyTo) onSent();
    else if (poll) dispatch(changeAlong(postId, (later) => ({ ...later, poll: later.poll ?? poll }))); // unless a new one was begun
  };

  if (!isThere) return null;
  return (
    <>
      {/* Replies have no polls. One that was begun waits for the next comment. */}
      <WritingBar writing={writing} placeholder={replyTo ? texts.replyPlaceholder : texts.sendComment} onSend={send} {...(replyTo ? {} : bar)}>
        {replyTo && (
          <View className="flex-row items-center justify-between px-2">
            <Text numberOfLines={1} className="shrink font-regular text-sm text-muted">
              {texts.replyTo} <Text className="font-bold">{typeof replyTo.commenter === 'object' && fullName(replyTo.commenter)}</Text>
            </Text>
            <IconButton icon="close" size={20} color={theme.BUTTON_PRIMARY} label={spoken('close')} onPress={() => setAlong({ poll })} />
          </View>
        )}
      </WritingBar>
      {editor}
    </>
  );
}

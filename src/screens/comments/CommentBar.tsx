import { useEffect, useEffectEvent } from 'react';
import { Text, View } from 'react-native';
import type { CommentRecord } from '@/api/CommentRecord';
import { getComments, getReplies } from '@/api/comments';
import { getConfig } from '@/platform/config';
import { storage } from '@/platform/storage/storage';
import { addComment, addReply, clearComments } from '@/state/comments';
import { renewPost, shownPost } from '@/state/news/news';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/state/store';
import { selectDraft, write } from '@/state/writing';
import { useLanguage } from '@/texts/LanguageContext';
import { useSpokenNames } from '@/texts/spokenNames';
import { hasArrived } from '@/ui/comments/hasArrived';
import { fullName } from '@/ui/people/fullName';
import type { SurveyQuestionFormValues } from '@/ui/polls/initialSurvey';
import { usePollDraft } from '@/ui/polls/usePollDraft';
import { IconButton } from '@/ui/press/IconButton';
import { noteArrival } from '@/ui/writing/isSame';
import type { useWriting } from '@/ui/writing/useWriting';
import { WritingBar } from '@/ui/writing/WritingBar';

const { theme } = getConfig();

/** What goes with the text of a comment. */
export interface WithComment {
  poll?: SurveyQuestionFormValues;
  /** The comment that it answers. */
  replyTo?: CommentRecord;
}

interface Props {
  postId: string;
  writing: ReturnType<typeof useWriting<WithComment>>;
  /** A comment stands in the list. Answers stand below what they answer, where their author was reading. */
  onSent: () => void;
}

/** After a reply. What was begun since stays. */
const putPollBack =
  (owner: string, poll: SurveyQuestionFormValues): AppThunk =>
  (dispatch, getState) => {
    const later = selectDraft(getState(), owner).along as WithComment | undefined;
    dispatch(write({ owner, along: { ...later, poll: later?.poll ?? poll } }));
  };

/** Where a member comments on a post, or answers a comment. */
export function CommentBar({ postId, writing, onSent }: Props) {
  const { post: texts } = useLanguage();
  const spoken = useSpokenNames();
  const dispatch = useAppDispatch();
  const isThere = useAppSelector(({ news }) => shownPost.read(news, postId).record !== null);
  const commenter = storage.getString('userID') ?? '';
  const { owner, text, hasFiles, along = {}, setAlong } = writing;
  const { poll, replyTo } = along;
  const { bar, editor } = usePollDraft(owner, poll, (changed) => setAlong({ replyTo, poll: changed }));

  /** Who has written nothing hasn't answered: the next visit begins with a comment. */
  const leave = useEffectEvent(() => {
    if (replyTo && !text && !hasFiles) setAlong(poll && { poll });
  });
  useEffect(() => () => leave(), []);

  const send = async () => {
    const isSent = await writing.send(async ({ text: content, along: sent = {}, images, videos, documents, sentAt }) => {
      const answered = sent.replyTo?._id;
      const questions = sent.poll && !answered ? [sent.poll] : [];
      const comment = { post_id: postId, commenter, content, questions, documents, videos, images };
      if (sentAt && hasArrived(comment, sentAt, await (answered ? getReplies(answered, 1) : getComments(postId, 1)))) return void dispatch(clearComments());
      const request = answered ? dispatch(addReply({ comment: { ...comment, commentedEntityId: answered } })) : dispatch(addComment({ comment }));
      noteArrival(await request.unwrap());
    });
    if (!isSent) return void dispatch(renewPost(postId));
    if (!replyTo) onSent();
    else if (poll && commenter === storage.getString('userID')) dispatch(putPollBack(owner, poll));
  };

  if (!isThere) return null;
  return (
    <>
      {/* Replies have no polls: one that was begun waits for the next comment. */}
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

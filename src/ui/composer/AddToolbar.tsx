import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Text, View } from 'react-native';
import { generateSubject } from '@/api/posts';
import { theme } from '@/platform/config';
import { selectCommonState } from '@/state/common';
import { waitingText } from '@/state/drafts/sending';
import { cancelPostEditing, editOwner, resumeEditing } from '@/state/news/editing';
import { addNews, cancelEditing, getKreiseToPost, renewPost, selectNews, submitEditing } from '@/state/news/news';
import { refuseGuest } from '@/state/refuseGuest';
import { ownId } from '@/state/session/me';
import { store, useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';
import { LateDialog } from '@/ui/dialogs/LateDialog';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import type { SurveyQuestionFormValues } from '@/ui/polls/initialSurvey';
import { usePollDraft } from '@/ui/polls/usePollDraft';
import { IconButton } from '@/ui/press/IconButton';
import { noteArrival } from '@/ui/writing/isSame';
import { useWriting } from '@/ui/writing/useWriting';
import { WritingBar } from '@/ui/writing/WritingBar';
import { findPosted } from './findPosted';
import { learnTargets } from './learnTargets';
import { circleLabel, nextStep, type PostAnswers } from './postSteps';
import { useSuggestion } from './useSuggestion';

const CircleChooser = lazyScreen(async () => (await import('./CircleChooser')).CircleChooser);
const SubjectModal = lazyScreen(async () => (await import('./SubjectModal')).SubjectModal);
const GuestQuestion = lazyScreen(async () => (await import('./GuestQuestion')).GuestQuestion);
const SocialMediaModal = lazyScreen(async () => (await import('./SocialMediaModal')).SocialMediaModal);

interface Props {
  /** The circle whose feed it stands under. */
  kreiseId?: string;
  kreiseName?: string;
  /** Called when a new post stands in the feed. */
  onSent: () => void;
}

/** The composer under a feed: new posts, and changes of those that are out. */
export function AddToolbar({ kreiseId, kreiseName, onSent }: Props) {
  const { post: texts, global, btn } = useLanguage();
  const dispatch = useAppDispatch();
  const isOpen = useIsFocused();
  const navigation = useNavigation();
  const user = useAppSelector(selectUser);
  const settings = useAppSelector(selectCommonState);
  const feedId = kreiseId ?? 'news';
  const { editingPost, editingFeedId, kreiseForNews, socialMediaPost } = useAppSelector(selectNews);
  const edited = editingPost && editingFeedId === feedId ? editingPost : undefined;
  const writing = useWriting<{ poll?: SurveyQuestionFormValues }>(edited ? editOwner(edited._id) : `post/${feedId}`);
  const { text, along: { poll } = {}, setAlong, send: sendDraft } = writing;

  const { bar, editor } = usePollDraft(writing.owner, poll, (changed) => setAlong(changed && { poll: changed }));
  const [{ step, ...answers }, setAnswers] = useState<Partial<PostAnswers> & { step?: ReturnType<typeof nextStep> }>({});
  const [hasChooser, setHasChooser] = useState(false);
  const targetOf = ({ circles }: Partial<PostAnswers>) => kreiseName ?? circleLabel(circles ?? kreiseForNews.filter(({ isTicked }) => isTicked));
  const target = targetOf(answers);
  const subject = useSuggestion({
    ask: async (controller) => {
      const { subject: suggested, _id } = await generateSubject(text, controller);
      return { text: suggested, id: _id, isOwn: !_id }; // without an id, its words go out as typed ones do
    },
    otherwise: global.contributionTo(target),
    onAnswer: () => setAnswers((given) => ({ ...given, step: given.step ?? 'subject' })), // the dialog may have been closed meanwhile
  });

  /** Circles and subject were chosen for this post; text and files are there again at the next visit. */
  const forgetAnswers = () => {
    setAnswers({});
    subject.reset();
  };
  const leave = useEffectEvent(forgetAnswers);
  useEffect(() => (isOpen ? () => leave() : undefined), [isOpen]);

  const sendEdit = async (post: NonNullable<typeof edited>) => {
    dispatch(cancelEditing());
    const isAccepted = await sendDraft(({ text: content, along, opened, images, videos, documents }) => {
      const postEntity = { _id: post._id, content, ...(along?.poll && { questions: [along.poll] }), images, videos, documents, awsUpload: true };
      return dispatch(submitEditing({ postEntity, opened, type: kreiseId ? 'kreise' : 'news' })).unwrap();
    });
    if (isAccepted) return;
    dispatch(resumeEditing(post, feedId));
    void dispatch(renewPost(post._id));
  };

  const sendPost = async ({ circles, showToGuests }: PostAnswers) => {
    const { value, id, isOwn } = subject;
    const named = value && (id ? { subjectId: id } : { subject: isOwn ? value : global.contributionTo(targetOf({ circles })) }); // they may have been chosen after it
    const post_type = kreiseId ? [kreiseId] : (circles?.map(({ _id }) => _id) ?? ('news' as const));
    forgetAnswers();
    const isAccepted = await sendDraft(async ({ text: content, along, images, videos, documents, sentAt }) => {
      const questions = along?.poll ? [along.poll] : [];
      const postEntity = { content, poster: ownId(), post_type, showToGuests, questions, ...named, documents, videos, images };
      const created = await dispatch(addNews({ postEntity, posted: sentAt ? await findPosted(postEntity, sentAt) : [] })).unwrap();
      created.forEach(noteArrival);
    });
    if (isAccepted) return onSent();
    if (waitingText(store.getState(), writing.owner) === undefined) subject.giveBack(); // else the next post stands in the bar
    // A chosen circle may be gone, and is offered no more. Without any left, the next try would go to everybody.
    if (circles && circles.length < kreiseForNews.length) void dispatch(getKreiseToPost());
  };

  const goOn = (further: Partial<PostAnswers> = {}) => {
    const all = { hasSubject: false, showToGuests: user?.privacy?.showPostsToGuests ?? ('ask' as const), ...answers, ...further };
    const { common, news } = store.getState(); // both may have come with the tap
    const next = nextStep(all, { ...common, kreiseForNews: news.kreiseForNews, kreiseId, text, subjectSuggestion: user?.subjectSuggestion });
    setAnswers({ ...answers, ...further, step: next });
    if (next === 'circles') setHasChooser(true);
    if (next === 'subject' && text && !subject.isOwn && (subject.loading || (!subject.id && (subject.value || user?.subjectSuggestion === 'standard')))) void subject.generate(global.contributionTo(targetOf(all)));
    if (next === 'send') void sendPost(all);
  };

  const send = async () => {
    if (user?.isGuest) return dispatch(refuseGuest('post'));
    // A second tap would send the new post that was begun.
    if (edited) return sendEdit(edited);
    if (!kreiseId) await dispatch(learnTargets());
    if (navigation.isFocused()) goOn(); // else the text waits for the next visit
  };

  /** The next try begins with the circles: they may have been the wrong ones. A suggestion on its way opens its dialog again. */
  const giveUp = () => {
    setAnswers({});
    if (!subject.loading && !subject.id && !subject.isOwn) subject.reset(); // the stand-in names them
  };

  const placeholder = kreiseId ? texts.sendToCircle : settings.newsfeed_popup ? texts.enterText : texts.sendToContacts;

  return (
    <>
      <WritingBar
        writing={writing}
        placeholder={placeholder}
        onSend={send}
        isOff={user?.isGuest}
        {...bar}
      >
        {edited && (
          <View className="flex-row items-center justify-between px-2">
            <Text className="font-medium text-sm text-button">{texts.editingPostLabel}</Text>
            <IconButton icon="close" size={20} color={theme.BUTTON_PRIMARY} label={btn.cancelBtn} onPress={() => dispatch(cancelPostEditing(edited._id))} />
          </View>
        )}
      </WritingBar>
      {isOpen && (
        <LateDialog>
          {editor}
          {hasChooser && (
            <CircleChooser isOpen={step === 'circles'} circles={kreiseForNews} onConfirm={(circles) => goOn({ circles })} onClose={giveUp} />
          )}
          {step === 'subject' && !edited && (
            <SubjectModal subject={subject} kreiseName={target} withoutGeneration={!text} onSend={() => goOn({ hasSubject: true })} onClose={giveUp} />
          )}
          {step === 'guests' && (
            <GuestQuestion onAnswer={(showToGuests) => goOn({ showToGuests })} onClose={giveUp} />
          )}
          {socialMediaPost.show && <SocialMediaModal key={socialMediaPost.media[0]?.link} draft={socialMediaPost} />}
        </LateDialog>
      )}
    </>
  );
}

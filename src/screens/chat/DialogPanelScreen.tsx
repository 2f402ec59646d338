import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import type { UserProfile } from '@/api/UserProfile';
import { AboveKeyboard } from '@/platform/AboveKeyboard';
import { selectDialog, selectDialogIsLoading } from '@/state/chat/chat';
import { clearDialog, getDialogRequest, sendMessageRequest, type ChatMessages } from '@/state/chat/chatActions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser, shownMember } from '@/state/users/users';
import { getUserProfileRequest } from '@/state/users/usersActions';
import { answered } from '@/state/watch';
import { useLanguage } from '@/texts/LanguageContext';
import { BackButton } from '@/ui/frame/BackButton';
import { Layout } from '@/ui/frame/Layout';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { PagedList } from '@/ui/lists/PagedList';
import { TryAgain } from '@/ui/lists/TryAgain';
import { wholeList } from '@/ui/lists/wholeList';
import { MemberHeader } from '@/ui/people/MemberHeader';
import { LinkPreview } from '@/ui/words/LinkPreview';
import { useWriting } from '@/ui/writing/useWriting';
import { WritingBar } from '@/ui/writing/WritingBar';
import { ReceivedMessage, SentMessage } from './bubbles';
import { useLinks } from './useLinks';

export function DialogPanelScreen() {
  const { screenTitles } = useLanguage();
  const { userId, receiver } = useRouteParams<'DialogPanel'>();
  const id = receiver?._id ?? userId;
  return (
    <Layout headerComponent={<BackButton title={screenTitles.messagesTitle} route={['Dialogs', { screen: 'Dialogs' }]} />}>
      {id ? <Conversation key={id} id={id} receiver={receiver} /> : null}
    </Layout>
  );
}

/** Some places know of a member only the name: the rest is loaded. */
function usePartner(id: string, receiver?: UserProfile) {
  const dispatch = useAppDispatch();
  const { record, failed, loading, reason } = shownMember.read(useAppSelector(({ users }) => users), id);
  const isKnown = Boolean(receiver?.firebaseID);
  const load = useEffectEvent(() => void dispatch(getUserProfileRequest(id, receiver)));
  useEffect(() => {
    if (!isKnown) load();
  }, [isKnown]);
  return isKnown ? { partner: receiver } : { partner: record ?? receiver, failed, loading, reason, load: () => void dispatch(getUserProfileRequest(id, receiver)) };
}

function Conversation({ id, receiver }: { id: string; receiver?: UserProfile }) {
  const dispatch = useAppDispatch();
  const { partner, failed, loading = false, reason, load } = usePartner(id, receiver);
  const dialog = useAppSelector(selectDialog);
  const isLoading = useAppSelector(selectDialogIsLoading);
  const partnerId = partner?.firebaseID;
  useEffect(() => {
    if (!partnerId) return;
    dispatch(getDialogRequest(partnerId, 'open'));
    return () => {
      dispatch(getDialogRequest(partnerId, 'close'));
      dispatch(clearDialog());
    };
  }, [dispatch, partnerId]);

  return (
    <AboveKeyboard>
      <MemberHeader sender={partner} />
      <View className="flex-1">
        {failed && load ? <TryAgain alone reason={reason} onPress={load} /> : <Messages messages={partnerId === dialog.key ? dialog.messages : {}} isLoading={partnerId ? isLoading : loading} />}
      </View>
      <MessageBar id={id} partnerId={partnerId} />
    </AboveKeyboard>
  );
}

function Messages({ messages, isLoading }: { messages: ChatMessages; isLoading: boolean }) {
  const newestFirst = Object.entries(messages).map(([key, message]) => ({ key, message })).sort((a, b) => b.message.time - a.message.time);
  return (
    <PagedList
      upwards
      list={{ ...wholeList(newestFirst), loading: isLoading && newestFirst.length === 0 }}
      keyOf={({ key }) => key}
      empty={<></>}
      renderItem={({ message }) => (message.type === 'send' ? <SentMessage message={message} /> : <ReceivedMessage message={message} />)}
    />
  );
}

function MessageBar({ id, partnerId }: { id: string; partnerId?: string }) {
  const { messages } = useLanguage();
  const dispatch = useAppDispatch();
  const own = useAppSelector(selectUser);
  const writing = useWriting(`chat/${id}`);
  const [closedFor, setClosedFor] = useState<string>();
  const [link] = useLinks(writing.text, 500);
  const isClosed = Boolean(writing.text) && closedFor === writing.text;

  const send = () => {
    if (!partnerId || !own) return;
    void writing.send(({ text, documents, videos, images }) => {
      const notification = {
        uid: partnerId,
        sender_name: `${own.name ?? ''} ${own.lastname ?? ''}`,
        sender: own._id,
        msg_content: text,
        attachments: [
          ...documents.map((file) => ({ ...file, type: 'document' as const })),
          ...videos.map((file) => ({ ...file, type: 'video' as const })),
          ...images.map((file) => ({ ...file, type: 'image' as const })),
        ],
      };
      return dispatch(answered(sendMessageRequest(partnerId, text, notification, { documents, videos, images }, isClosed)));
    });
  };
  return (
    <WritingBar writing={writing} icon="clip" placeholder={messages.addMessageLabel} isOff={!partnerId || !own} onSend={send}>
      {link && !isClosed && <LinkPreview row url={link} handleCloseLink={() => setClosedFor(writing.text)} />}
    </WritingBar>
  );
}

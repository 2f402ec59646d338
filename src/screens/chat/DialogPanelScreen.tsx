import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import type { UserProfile } from '@/api/UserProfile';
import { AboveKeyboard } from '@/platform/fields/AboveKeyboard';
import { sendMessageRequest } from '@/state/chat/chatActions';
import { emptyBar } from '@/state/drafts/sending';
import { ownId } from '@/state/session/me';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { shownMember } from '@/state/users/users';
import { getUserProfileRequest } from '@/state/users/usersActions';
import { useLanguage } from '@/texts/LanguageContext';
import { Afterwards } from '@/ui/frame/Afterwards';
import { BackButton } from '@/ui/frame/BackButton';
import { Layout } from '@/ui/frame/Layout';
import { Loader } from '@/ui/frame/Loader';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { TryAgain } from '@/ui/lists/TryAgain';
import { fullName } from '@/ui/people/fullName';
import { MemberHeader } from '@/ui/people/MemberHeader';
import { LinkPreview } from '@/ui/words/LinkPreview';
import { useWriting } from '@/ui/writing/useWriting';
import { WritingBar } from '@/ui/writing/WritingBar';
import { Messages } from './Messages';
import { useLinks } from './useLinks';

export function DialogPanelScreen() {
  const { screenTitles } = useLanguage();
  const { userId, receiver } = useRouteParams<'DialogPanel'>();
  return (
    <Layout headerComponent={<BackButton title={screenTitles.messagesTitle} route={['Dialogs', { screen: 'Dialogs' }]} />}>
      <Conversation key={userId} id={userId} receiver={receiver} />
    </Layout>
  );
}

function Conversation({ id, receiver }: { id: string; receiver?: UserProfile }) {
  const dispatch = useAppDispatch();
  const { record, failed, loading, reason } = shownMember.read(useAppSelector(({ users }) => users), id);
  const partner = receiver?.firebaseID ? receiver : (record ?? receiver);
  const partnerId = partner?.firebaseID;
  const load = () => void dispatch(getUserProfileRequest(id, receiver));
  const loadUnknown = useEffectEvent(() => {
    if (!receiver?.firebaseID) load();
  });
  useEffect(() => loadUnknown(), []);
  return (
    <AboveKeyboard bar={<Afterwards><AddMessage id={id} partnerId={partnerId} /></Afterwards>}>
      <MemberHeader sender={partner} />
      <View className="flex-1">
        {partnerId && <Afterwards><Messages partnerId={partnerId} partner={fullName(partner)} /></Afterwards>}
        {!partnerId && failed && <TryAgain alone reason={reason} onPress={load} />}
        <Loader isLoading={!partnerId && loading} />
      </View>
    </AboveKeyboard>
  );
}

function AddMessage({ id, partnerId }: { id: string; partnerId?: string }) {
  const { messages } = useLanguage();
  const dispatch = useAppDispatch();
  const writing = useWriting(`chat/${id}`);
  const [closedFor, setClosedFor] = useState<string>();
  const [link] = useLinks(writing.text, 500);
  const isClosed = Boolean(writing.text) && closedFor === writing.text;

  const send = () => {
    const draft = partnerId && dispatch(emptyBar(writing.owner));
    if (!draft) return;
    const { text, documents, videos, images } = draft;
    const notification = {
      uid: partnerId,
      sender: ownId(),
      msg_content: text,
      attachments: [
        ...documents.map((file) => ({ ...file, type: 'document' as const })),
        ...videos.map((file) => ({ ...file, type: 'video' as const })),
        ...images.map((file) => ({ ...file, type: 'image' as const })),
      ],
    };
    dispatch(sendMessageRequest(partnerId, text, notification, { documents, videos, images }, { isDisabledLinkPreview: isClosed, bar: writing.owner }));
  };
  return (
    <WritingBar writing={writing} icon="clip" placeholder={messages.addMessageLabel} isOff={!partnerId} onSend={send}>
      {link && !isClosed && <LinkPreview row url={link} handleCloseLink={() => setClosedFor(writing.text)} />}
    </WritingBar>
  );
}

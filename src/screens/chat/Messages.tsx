import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { oncePainted } from '@/platform/device/painted';
import type { ListHandle } from '@/platform/lists/WindowedList';
import { selectMessagesWith } from '@/state/chat/chat';
import { clearDialog, getDialogRequest, type ChatMessage, type ChatMessages, type UnsentMessage } from '@/state/chat/chatActions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { PagedList } from '@/ui/lists/PagedList';
import { wholeList } from '@/ui/lists/wholeList';
import { fullName } from '@/ui/people/fullName';
import { Heard } from '@/ui/words/Heard';
import { ReceivedMessage, SentMessage } from './bubbles';

interface Row {
  key: string;
  message: ChatMessage;
  isWaiting?: boolean;
}

/** The database sorts by key, which is nearly the order of time. It also decides between messages of one moment. */
const newestFirst = (messages: ChatMessages): Row[] =>
  Object.keys(messages)
    .reverse()
    .flatMap((key) => (messages[key] ? [{ key, message: messages[key] }] : []))
    .sort((a, b) => b.message.time - a.message.time);

/** On their own: thousands aren't sorted anew for one that is on its way. */
const useStored = (partnerId: string) => newestFirst(useAppSelector((state) => selectMessagesWith(state, partnerId)));

const waitingRow = ({ key, message }: UnsentMessage): Row => ({ key, message: { ...message, type: 'send', read: -1 }, isWaiting: true });

/** Has a screen reader say what arrives while the dialog is open. */
function News({ newest, from }: { newest?: Row; from: string }) {
  const [known] = useState(newest?.key);
  return <Heard id={newest?.key}>{newest && newest.key !== known ? `${from}: ${newest.message.msg || 'Medien'}` : undefined}</Heard>;
}

/** The messages with one partner. Those that the database doesn't have yet stand below all others. */
export function Messages({ partnerId, partner }: { partnerId: string; partner: string }) {
  const dispatch = useAppDispatch();
  const list = useRef<ListHandle>(null);
  const stored = useStored(partnerId);
  const isLoading = useAppSelector(({ chat }) => chat.getDialogIsLoading);
  const failure = useAppSelector(({ chat }) => chat.getDialogFailed);
  const isKnown = useAppSelector(({ chat }) => chat.dialog.isKnown);
  const unsent = useAppSelector(({ chat }) => chat.unsent);
  const own = useAppSelector((state) => fullName(selectUser(state) ?? {}));

  // Draws what the list of dialogs knows first: an old phone needs half a second to follow thousands of messages.
  const open = useCallback(() => {
    const callOff = oncePainted(() => dispatch(getDialogRequest(partnerId, 'open')));
    return () => {
      callOff();
      dispatch(getDialogRequest(partnerId, 'close'));
      dispatch(clearDialog());
    };
  }, [dispatch, partnerId]);
  useFocusEffect(open);

  const waiting = unsent.filter(({ receiverId }) => receiverId === partnerId).map(waitingRow).reverse();
  // The database's client also returns messages that it hasn't sent yet.
  const rows = waiting.length > 0 ? [...waiting, ...stored.filter(({ key }) => !waiting.some((row) => row.key === key))] : stored;

  const justWritten = waiting[0]?.key;
  useEffect(() => {
    if (justWritten) list.current?.jumpToStart();
  }, [justWritten]);

  return (
    <>
      {isKnown && <News newest={stored.find(({ message }) => message.type !== 'send')} from={partner} />}
      <PagedList
        upwards
        handle={list}
        list={{
          ...wholeList(rows),
          loading: isLoading && !isKnown,
          failed: !isKnown && Boolean(failure),
          reason: failure?.reason,
          loadMore: () => dispatch(getDialogRequest(partnerId, 'open')),
        }}
        keyOf={({ key }) => key}
        empty={<></>}
        renderItem={({ message, isWaiting }, index) => {
          const isSent = message.type === 'send';
          const isNextOfSame = rows[index + 1]?.message.type === message.type;
          const author = isNextOfSame ? undefined : isSent ? own : partner;
          return isSent ? <SentMessage message={message} author={author} isWaiting={isWaiting} /> : <ReceivedMessage message={message} author={author} />;
        }}
      />
    </>
  );
}

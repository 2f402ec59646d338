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

/** The database hands them out by their keys, which is nearly this order, and the right one for those of one moment. */
const newestFirst = (messages: ChatMessages): Row[] =>
  Object.keys(messages)
    .reverse()
    .flatMap((key) => (messages[key] ? [{ key, message: messages[key] }] : []))
    .sort((a, b) => b.message.time - a.message.time);

const waitingRow = ({ key, message }: UnsentMessage): Row => ({ key, message: { ...message, type: 'send', read: -1 }, isWaiting: true });

/** What comes in while the dialog is open. */
function News({ newest, from }: { newest?: Row; from: string }) {
  const [known] = useState(newest?.key);
  return <Heard id={newest?.key}>{newest && newest.key !== known ? `${from}: ${newest.message.msg || 'Medien'}` : undefined}</Heard>;
}

/** The dialog with one partner. What the database doesn't have yet stands below all others. */
export function Messages({ partnerId, partner }: { partnerId: string; partner: string }) {
  const dispatch = useAppDispatch();
  const list = useRef<ListHandle>(null);
  const messages = useAppSelector((state) => selectMessagesWith(state, partnerId));
  const isLoading = useAppSelector(({ chat }) => chat.getDialogIsLoading);
  const failure = useAppSelector(({ chat }) => chat.getDialogFailed);
  const isKnown = useAppSelector(({ chat }) => chat.dialog.isKnown);
  const unsent = useAppSelector(({ chat }) => chat.unsent);
  const own = useAppSelector((state) => fullName(selectUser(state) ?? {}));

  // What the list of dialogs knows is drawn before: to follow thousands of messages takes an old phone half a second.
  const open = useCallback(() => {
    const callOff = oncePainted(() => dispatch(getDialogRequest(partnerId, 'open')));
    return () => {
      callOff();
      dispatch(getDialogRequest(partnerId, 'close'));
      dispatch(clearDialog());
    };
  }, [dispatch, partnerId]);
  useFocusEffect(open);

  const stored = newestFirst(messages);
  const waiting = unsent.filter(({ receiverId }) => receiverId === partnerId).map(waitingRow).reverse();
  // The client of the database shows them before they are there.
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

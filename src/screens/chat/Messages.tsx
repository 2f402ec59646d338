import { startTransition, useEffect, useRef, useState } from 'react';
import type { ListHandle } from '@/platform/lists/WindowedList';
import { selectMessagesWith } from '@/state/chat/chat';
import { getDialogRequest, type ChatMessage, type ChatMessages, type UnsentMessage } from '@/state/chat/chatActions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { PagedList } from '@/ui/lists/PagedList';
import { wholeList } from '@/ui/lists/wholeList';
import { ReceivedMessage, SentMessage } from './bubbles';

interface Row {
  key: string;
  message: ChatMessage;
  isWaiting?: boolean;
}

/** The database hands them out by their keys, which is nearly this order, and the right one for those of one moment. */
const newestFirst = (messages: ChatMessages, most?: number): Row[] =>
  Object.keys(messages)
    .slice(most === undefined ? 0 : -most)
    .reverse()
    .flatMap((key) => (messages[key] ? [{ key, message: messages[key] }] : []))
    .sort((a, b) => b.message.time - a.message.time);

const waitingRow = ({ key, message }: UnsentMessage): Row => ({ key, message: { ...message, type: 'send', read: -1 }, isWaiting: true });

/** The dialog with one partner. What the database doesn't have yet stands below all others. */
export function Messages({ partnerId }: { partnerId: string }) {
  const dispatch = useAppDispatch();
  const list = useRef<ListHandle>(null);
  const messages = useAppSelector((state) => selectMessagesWith(state, partnerId));
  const isLoading = useAppSelector(({ chat }) => chat.getDialogIsLoading);
  const failure = useAppSelector(({ chat }) => chat.getDialogFailed);
  const isKnown = useAppSelector(({ chat }) => chat.dialog.isKnown);
  const unsent = useAppSelector(({ chat }) => chat.unsent);

  // The newest of thousands stand there before all of them are in their order, and their words before their files.
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => startTransition(() => setIsDrawn(true)), []);
  const stored = newestFirst(messages, isDrawn ? undefined : 6);
  const waiting = unsent.filter(({ receiverId }) => receiverId === partnerId).map(waitingRow).reverse();
  // The client of the database shows them before they are there.
  const rows = waiting.length > 0 ? [...waiting, ...stored.filter(({ key }) => !waiting.some((row) => row.key === key))] : stored;

  const justWritten = waiting[0]?.key;
  useEffect(() => {
    if (justWritten) list.current?.jumpToStart();
  }, [justWritten]);

  return (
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
      renderItem={({ message: whole, isWaiting }) => {
        const message = isDrawn ? whole : { ...whole, attachments: undefined };
        return message.type === 'send' ? <SentMessage message={message} isWaiting={isWaiting} /> : <ReceivedMessage message={message} />;
      }}
    />
  );
}

import type { Action } from '@reduxjs/toolkit';
import { AppState } from 'react-native';
import { buffers, eventChannel, type EventChannel } from 'redux-saga';
import { call, delay, put, race, take, type ForkEffect } from 'redux-saga/effects';
import { sendMessageNotification } from '@/api/notifications';
import { getUsersByIds } from '@/api/profile';
import { captureException } from '@/platform/crash';
import { storage } from '@/platform/storage';
import { dismissNotificationsForDialog } from '@/state/dismissNotificationsForDialog';
import { openRealtime } from '@/state/session/realtimeSession';
import { watch } from '@/state/watch';
import * as actions from './chatActions';
import type { ChatMessage, ChatMessages, ChatUser } from './chatActions';

type Realtime = Awaited<ReturnType<typeof openRealtime>>;

const ownChatId = () => storage.getString('firebaseID') ?? '';

async function markAsRead(realtime: Realtime, ownId: string, partnerId: string, messages: ChatMessages) {
  try {
    const unread = Object.keys(messages).filter((key) => messages[key]?.read === 0);
    if (unread.length) await realtime.writeRealtime(`messages/${ownId}/${partnerId}`, Object.fromEntries(unread.map((key) => [`${key}/read`, 1])));
    await dismissNotificationsForDialog(partnerId);
  } catch (error) {
    console.error('Error marking all messages as read:', error);
  }
}

const newestOf = (messages: ChatMessages) =>
  Object.values(messages).reduce<ChatMessage | undefined>((newest, message) => (newest && newest.time >= message.time ? newest : message), undefined);

async function loadChatUsers(ownId: string) {
  const realtime = await openRealtime(ownId);
  const branch = ((await realtime.readRealtime(`messages/${ownId}`)) ?? {}) as Record<string, ChatMessages>;
  const { Data = [] } = await getUsersByIds(Object.keys(branch));
  const users = Data.flatMap((profile): ChatUser[] => {
    const messages = branch[profile.firebaseID ?? ''];
    const lastMessage = messages && newestOf(messages);
    return lastMessage ? [{ ...profile, messages, lastMessage }] : [];
  });
  // Nobody can open the dialog of a member who has left.
  const listed = new Set(Data.map(({ firebaseID }) => firebaseID));
  for (const [partnerId, messages] of Object.entries(branch)) if (!listed.has(partnerId)) void markAsRead(realtime, ownId, partnerId, messages);
  return users;
}

const isNewerLoad = (action: Action) => actions.getChatUsersRequest.match(action) && action.open;

function* initChatWorkerSaga({ open }: ReturnType<typeof actions.getChatUsersRequest>) {
  const ownId = ownChatId();
  if (!open) {
    if (ownId) yield call(openRealtime, ownId);
    return;
  }
  if (!ownId) {
    yield put(actions.getChatUsersSuccess([]));
    return;
  }
  const [users]: (ChatUser[] | undefined)[] = yield race([call(loadChatUsers, ownId), take(isNewerLoad)]);
  if (users) yield put(actions.getChatUsersSuccess(users));
}

type DialogEvent = { messages: ChatMessages } | { ended: Error };

/** Tells the messages again when the member comes back to the app: only then they are seen. */
const createMessagesChannel = (realtime: Realtime, path: string) =>
  eventChannel<DialogEvent>((tell) => {
    let last: DialogEvent | undefined;
    const stop = realtime.watchRealtime(
      path,
      (value) => tell((last = { messages: (value ?? {}) as ChatMessages })),
      (ended) => tell({ ended }),
    );
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && last && tell(last));
    return () => {
      stop();
      subscription.remove();
    };
  }, buffers.sliding(1));

function* followDialog(ownId: string, dialogId: string) {
  const realtime: Realtime = yield call(openRealtime, ownId);
  const channel: EventChannel<DialogEvent> = yield call(createMessagesChannel, realtime, `messages/${ownId}/${dialogId}`);
  try {
    while (true) {
      const event: DialogEvent = yield take(channel);
      if ('ended' in event) {
        yield delay(2000); // a sign-out ends it too, shortly before the session does
        throw event.ended;
      }
      yield put(actions.getDialogSuccess({ key: dialogId, messages: event.messages }));
      if (AppState.currentState === 'active') void markAsRead(realtime, ownId, dialogId, event.messages);
    }
  } finally {
    channel.close();
  }
}

function* getDialogWorkerSaga({ dialogId, mode }: ReturnType<typeof actions.getDialogRequest>) {
  if (!dialogId || mode === 'close') return;
  const ownId = ownChatId();
  if (!ownId) {
    yield put(actions.getDialogFailure({ message: 'get dialog channel error' }));
    return;
  }
  // Opened anew, it is followed by the newer request.
  yield race([call(followDialog, ownId, dialogId), take((action: Action) => actions.getDialogRequest.match(action) && action.dialogId === dialogId)]);
}

async function sendMessage({ receiverId, message, attachments, isDisabledLinkPreview }: ReturnType<typeof actions.sendMessageRequest>) {
  const ownId = ownChatId();
  if (!ownId || !receiverId) throw new Error('A message needs the ids of both members');
  const realtime = await openRealtime(ownId);
  // The database refuses a record with an undefined field.
  const files = JSON.parse(JSON.stringify(attachments)) as typeof attachments;
  const common = { msg: message, time: realtime.realtimeNow(), attachments: files, ...(isDisabledLinkPreview && { isDisabledLinkPreview }) };
  await realtime.writeRealtime('messages', {
    [`${ownId}/${receiverId}/${realtime.newRealtimeKey()}`]: { ...common, type: 'send', read: -1 } satisfies ChatMessage,
    [`${receiverId}/${ownId}/${realtime.newRealtimeKey()}`]: { ...common, type: 'receive', read: 0 } satisfies ChatMessage,
  });
}

function* sendMessageWorkerSaga(request: ReturnType<typeof actions.sendMessageRequest>) {
  yield call(sendMessage, request);
  // The message stands, whether or not its receiver is told.
  sendMessageNotification(request.notification).catch(captureException);
}

export const chatWatcherSagas: ForkEffect[] = [
  watch(actions.getChatUsersRequest, initChatWorkerSaga, actions.getChatUsersFailure),
  watch(actions.getDialogRequest, getDialogWorkerSaga, actions.getDialogFailure),
  watch(actions.sendMessageRequest, sendMessageWorkerSaga, actions.sendMessageFailure),
];

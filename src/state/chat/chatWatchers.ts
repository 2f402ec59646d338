import type { Action } from '@reduxjs/toolkit';
import { AppState } from 'react-native';
import { buffers, eventChannel, type EventChannel } from 'redux-saga';
import { all, call, delay, put, race, select, take, takeEvery, type ForkEffect } from 'redux-saga/effects';
import { noConnection } from '@/api/ask';
import { PUSH_TYPE, seenNotification, type UnreadNotification } from '@/api/notifications';
import { getUsersByIds } from '@/api/profile';
import { captureException } from '@/platform/device/crash';
import { device } from '@/platform/device/device';
import { storage } from '@/platform/storage/storage';
import { watch } from '@/state/actions/watch';
import { dismissNotificationsForDialog } from '@/state/notifications/dismissNotificationsForDialog';
import { showResponse } from '@/state/response';
import { openRealtime, type Realtime } from '@/state/session/realtimeSession';
import { draftsGivenUp } from '@/state/session/session';
import type { RootState } from '@/state/store';
import type { ChatState } from './chat';
import * as actions from './chatActions';
import type { ChatMessages, ChatUser } from './chatActions';
import { lastMessageOf } from './lastMessageOf';
import { sendMessageWorkerSaga, sendTheUnsent } from './sendMessage';
import { forgetUnsentIfShared, ownUnsent } from './unsent';

const ownChatId = () => storage.getString('firebaseID');

/** In milliseconds. Without a network the database never answers. */
const patience = 30_000;

const unreadKeys = (messages: ChatMessages) => Object.keys(messages).filter((key) => messages[key]?.read === 0);

async function markAsRead(realtime: Realtime, ownId: string, partnerId: string, unread: string[]) {
  try {
    if (unread.length) await realtime.writeRealtime(`messages/${ownId}/${partnerId}`, Object.fromEntries(unread.map((key) => [`${key}/read`, 1])));
    await dismissNotificationsForDialog(partnerId);
  } catch (error) {
    console.warn('Error marking all messages as read:', error);
  }
}

type Partners = Pick<ChatState, 'chatUsers' | 'departed'>;

const count = (messages: ChatMessages = {}) => Object.keys(messages).length;

/** Asks for those alone that aren't known yet. Whoever was without a profile may have one when there is a new message. */
async function findPartners(branch: Record<string, ChatMessages>, { chatUsers, departed }: Partners) {
  const known = new Set(chatUsers.map(({ firebaseID }) => firebaseID));
  const unknown = Object.keys(branch).filter((id) => !known.has(id) && departed[id] !== count(branch[id]));
  if (unknown.length === 0) return chatUsers;
  const { Data = [] } = await getUsersByIds(unknown);
  return [...chatUsers, ...Data];
}

async function loadChatUsers(ownId: string, known: Partners, notices: UnreadNotification[]): Promise<Partners> {
  const unsent = ownUnsent(); // before the database is asked: it may arrive meanwhile
  const realtime = await openRealtime(ownId);
  const branch = (await realtime.readAndKeep(`messages/${ownId}`)) as Record<string, ChatMessages>;
  for (const { receiverId, key, message } of unsent) {
    const time = message.time + device.clockOffset;
    branch[receiverId] = { ...branch[receiverId], [key]: { ...message, time, type: 'send', read: -1 } };
  }
  const partners = await findPartners(branch, known);
  const chatUsers = partners.flatMap((profile): ChatUser[] => {
    const messages = branch[profile.firebaseID ?? ''];
    const lastMessage = messages && lastMessageOf(messages);
    return lastMessage ? [{ ...profile, messages, lastMessage }] : [];
  });
  // Nobody can open the dialog of a member who has left.
  const listed = new Set(partners.map(({ firebaseID }) => firebaseID));
  const others = Object.entries(branch).filter(([id]) => !listed.has(id));
  for (const [id, messages] of others) void markAsRead(realtime, ownId, id, unreadKeys(messages));
  const writers = new Set((others.length > 0 ? notices : []).flatMap(({ entity }) => entity ?? []));
  for (const writer of writers) if (!partners.some(({ _id }) => _id === writer)) seenNotification(PUSH_TYPE.MESSAGE, writer).catch(captureException);
  return { chatUsers, departed: Object.fromEntries(others.map(([id, messages]) => [id, count(messages)])) };
}

const isNewerLoad = (action: Action) => actions.getChatUsersRequest.match(action) && action.open;

const nobody: Partners = { chatUsers: [], departed: {} };

function* loadList(ownId: string, isPulled: boolean) {
  const { chat, notifications }: RootState = yield select();
  const known = isPulled ? nobody : chat;
  // Notices of members who aren't listed are marked as seen. Only those from before the first reading: later ones may come from somebody new.
  const notices = chat.isListed ? [] : notifications.message;
  try {
    const { partners, isOver }: { partners?: Partners; isOver?: true } = yield race({ partners: call(loadChatUsers, ownId, known, notices), newer: take(isNewerLoad), isOver: delay(patience) });
    if (isOver) throw noConnection();
    if (partners) yield put(actions.getChatUsersSuccess(partners.chatUsers, partners.departed));
  } catch (error) {
    if (chat.chatUsers.length > 0) throw error;
    // An empty list says it itself.
    captureException(error);
    yield put(actions.getChatUsersFailure(error));
  }
}

function* initChatWorkerSaga({ open, how }: ReturnType<typeof actions.getChatUsersRequest>) {
  const ownId = ownChatId();
  if (ownId && open) yield* loadList(ownId, how === 'pulled');
  else if (ownId) yield call(openRealtime, ownId);
  else if (open) yield put(actions.getChatUsersSuccess([]));
}

type DialogEvent = { messages: ChatMessages } | { ended: Error };

/** Tells the messages again when the member comes back to the app: only then they are seen. */
const createMessagesChannel = (realtime: Realtime, path: string) =>
  eventChannel<DialogEvent>((tell) => {
    let last: DialogEvent | undefined;
    const stop = realtime.watchRealtime(
      path,
      (messages) => tell((last = { messages: messages as ChatMessages })),
      (ended) => tell({ ended }),
    );
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && last && tell(last));
    return () => {
      stop();
      subscription.remove();
    };
  }, buffers.sliding(1));

/** Until the database ends it, with its reason. */
function* listenToDialog(ownId: string, dialogId: string, onAnswer: () => void) {
  const realtime: Realtime = yield call(openRealtime, ownId);
  const channel: EventChannel<DialogEvent> = yield call(createMessagesChannel, realtime, `messages/${ownId}/${dialogId}`);
  const marked = new Set<string>(); // where the database refuses the mark, the message comes back as unread
  try {
    while (true) {
      const event: DialogEvent = yield take(channel);
      if ('ended' in event) throw event.ended;
      onAnswer();
      yield put(actions.getDialogSuccess({ key: dialogId, messages: event.messages }));
      if (AppState.currentState !== 'active') continue;
      const unread = unreadKeys(event.messages).filter((key) => !marked.has(key));
      unread.forEach((key) => marked.add(key));
      void markAsRead(realtime, ownId, dialogId, unread);
    }
  } finally {
    channel.close();
  }
}

const firstPause = 2000;

/**
 * Listens again whenever the database ends it, as when a server restarts. The member is told why only after the second time: the first
 * may be a sign-out, which ends it shortly before the session.
 */
function* followDialog(ownId: string, dialogId: string) {
  let pause = firstPause;
  while (true) {
    try {
      yield* listenToDialog(ownId, dialogId, () => (pause = firstPause));
    } catch (error) {
      captureException(error);
      if (pause === firstPause * 2) yield* tellWhyNot(error);
      yield delay(pause);
      pause = Math.min(pause * 2, 60_000);
    }
  }
}

function* tellWhyNot(error: unknown) {
  const { chat }: RootState = yield select();
  yield put(actions.getDialogFailure(error));
  // A dialog that was never loaded shows the reason in its place.
  if (chat.dialog.isKnown) yield put(showResponse(error));
}

/** A question that was lost on its way is asked again. */
function* endWaiting(dialogId: string) {
  yield delay(patience);
  const { chat }: RootState = yield select();
  if (!chat.getDialogIsLoading) return;
  yield put(actions.getDialogFailure(noConnection()));
  const [answer]: unknown[] = yield race([take(actions.getDialogSuccess.type), delay(patience)]);
  if (!answer) yield put(actions.getDialogRequest(dialogId, 'open'));
}

function* getDialogWorkerSaga({ dialogId, mode }: ReturnType<typeof actions.getDialogRequest>) {
  if (mode === 'close') return;
  const ownId = ownChatId();
  if (!ownId) {
    yield put(actions.getDialogFailure(undefined));
    return;
  }
  // When the dialog is opened again, the newer request follows it.
  const isOver = (action: Action) => actions.getDialogRequest.match(action) && action.dialogId === dialogId;
  yield race([all([call(followDialog, ownId, dialogId), call(endWaiting, dialogId)]), take(isOver)]);
}

export const chatWatcherSagas: ForkEffect[] = [
  watch(actions.getChatUsersRequest, initChatWorkerSaga, actions.getChatUsersFailure),
  watch(actions.getChatUsersRequest, sendTheUnsent),
  takeEvery(draftsGivenUp.type, forgetUnsentIfShared),
  watch(actions.getDialogRequest, getDialogWorkerSaga, actions.getDialogFailure),
  watch(actions.sendMessageRequest, sendMessageWorkerSaga, actions.sendMessageFailure),
];

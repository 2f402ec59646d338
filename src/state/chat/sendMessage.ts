import { call, delay, fork, put, race, select, take } from 'redux-saga/effects';
import { sendMessageNotification } from '@/api/notifications';
import { captureException } from '@/platform/device/crash';
import { storage } from '@/platform/storage/storage';
import { showResponse } from '@/state/response';
import { openRealtime } from '@/state/session/realtimeSession';
import type { RootState } from '@/state/store';
import { getOwnerProfileSuccess } from '@/state/users/usersActions';
import { giveBack } from '@/state/writing';
import * as actions from './chatActions';
import type { ChatMessage, UnsentMessage } from './chatActions';
import { newMessageKey } from './messageKey';
import { forgetUnsent, keepUnsent, unsentOf } from './unsent';

type Realtime = Awaited<ReturnType<typeof openRealtime>>;

function unsentFrom({ receiverId, message, notification, attachments, isDisabledLinkPreview, bar }: ReturnType<typeof actions.sendMessageRequest>) {
  const ownerId = storage.getString('firebaseID');
  if (!ownerId || !receiverId) throw new Error('A message needs the ids of both members');
  const content = { msg: message, time: Date.now(), attachments, ...(isDisabledLinkPreview && { isDisabledLinkPreview }) };
  const unsent: UnsentMessage = { ownerId, receiverId, key: newMessageKey(), receiversKey: newMessageKey(), message: content, notification, bar };
  // The database refuses a record with an undefined field.
  return JSON.parse(JSON.stringify(unsent)) as UnsentMessage;
}

/** However long there is no network, no server or no sign-in: only the database itself refuses a message. */
function* reach(ownerId: string) {
  for (;;) {
    try {
      const realtime: Realtime = yield call(openRealtime, ownerId);
      yield call(realtime.realtimeAnswers);
      return realtime;
    } catch (error) {
      captureException(error);
      yield delay(5000);
    }
  }
}

/** Both copies stand, or none. One that the app was closed over may stand already. */
async function write(realtime: Realtime, { ownerId, receiverId, key, receiversKey, message }: UnsentMessage, isSecondTry: boolean) {
  if (isSecondTry && (await realtime.readRealtime(`messages/${ownerId}/${receiverId}/${key}`))) return;
  await realtime.writeRealtime('messages', {
    [`${ownerId}/${receiverId}/${key}`]: { ...message, type: 'send', read: -1 } satisfies ChatMessage,
    [`${receiverId}/${ownerId}/${receiversKey}`]: { ...message, type: 'receive', read: 0 } satisfies ChatMessage,
  });
}

/** An open dialog is followed, and the list loaded after it. Whoever has left it sees in the list what became of the message. */
function* tellList({ receiverId }: UnsentMessage) {
  const { chat }: RootState = yield select();
  if (chat.dialog.key !== receiverId) yield put(actions.getChatUsersRequest(true));
}

/** Whoever answers from a link or push may do so before the own record is there. */
function* ownName() {
  let { users }: RootState = yield select();
  if (!users.user) {
    yield race([take(getOwnerProfileSuccess.type), delay(10_000)]);
    ({ users } = yield select());
  }
  return `${users.user?.name ?? ''} ${users.user?.lastname ?? ''}`;
}

function* deliver(unsent: UnsentMessage, isSecondTry = false) {
  yield put(actions.messageWaits(unsent));
  yield delay(0); // the member sees it before the database is busy with it
  const realtime: Realtime = yield* reach(unsent.ownerId);
  const message = { ...unsent.message, time: unsent.message.time + realtime.clockOffset() };
  try {
    yield call(write, realtime, { ...unsent, message }, isSecondTry);
  } catch (error) {
    // Whoever has just signed out is refused everything: it waits for the next sign-in.
    if (storage.getString('firebaseID') !== unsent.ownerId) return;
    forgetUnsent(unsent.key);
    yield put(actions.messageRefused(unsent.key));
    yield* tellList(unsent);
    throw error;
  }
  forgetUnsent(unsent.key);
  yield put(actions.sendMessageSuccess({ ...unsent, message }));
  yield* tellList(unsent);
  const sender_name: string = yield* ownName();
  const notification = { ...unsent.notification, sender_name, isDisabledLinkPreview: Boolean(message.isDisabledLinkPreview) };
  // The message stands, whether or not its receiver is told.
  sendMessageNotification(notification).catch(captureException);
}

export function* sendMessageWorkerSaga(request: ReturnType<typeof actions.sendMessageRequest>) {
  const unsent = unsentFrom(request);
  try {
    keepUnsent(unsent);
  } catch (error) {
    captureException(error); // the device is full: it is sent all the same
  }
  yield* deliver(unsent);
}

function* deliverAgain(unsent: UnsentMessage) {
  try {
    yield* deliver(unsent, true);
  } catch (error) {
    const { bar, message: { msg: text = '', attachments } } = unsent;
    captureException(error);
    if (bar) yield put(giveBack(bar, { text }, { images: [], videos: [], documents: [], ...attachments }));
    yield put(showResponse(error));
  }
}

/** What an earlier launch could not send. */
export function* sendTheUnsent() {
  const { chat }: RootState = yield select();
  const waiting = new Set(chat.unsent.map(({ key }) => key));
  for (const unsent of unsentOf(storage.getString('firebaseID') ?? '')) if (!waiting.has(unsent.key)) yield fork(deliverAgain, unsent);
}

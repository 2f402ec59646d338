import { call, delay, fork, put, race, select, take } from 'redux-saga/effects';
import { sendMessageNotification } from '@/api/notifications';
import { captureException } from '@/platform/device/crash';
import { device } from '@/platform/device/device';
import { takeTurn } from '@/platform/device/otherTabs';
import { storage } from '@/platform/storage/storage';
import { inTurn } from '@/state/inTurn';
import { showResponse } from '@/state/response';
import { giveBack } from '@/state/sending';
import { openRealtime } from '@/state/session/realtimeSession';
import type { RootState } from '@/state/store';
import { getOwnerProfileSuccess } from '@/state/users/usersActions';
import * as actions from './chatActions';
import type { UnsentMessage } from './chatActions';
import { newMessageKey } from './messageKey';
import { forgetUnsent, isUnsent, keepUnsent, unsentOf } from './unsent';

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
function* reach({ ownerId, receiverId, key }: UnsentMessage, isSecondTry: boolean) {
  for (;;) {
    try {
      const realtime: Realtime = yield call(openRealtime, ownerId);
      yield call(realtime.realtimeAnswers);
      const stored: unknown = isSecondTry && (yield call(realtime.readRealtime, `messages/${ownerId}/${receiverId}/${key}`));
      return { realtime, stands: Boolean(stored) };
    } catch (error) {
      captureException(error);
      yield delay(5000);
    }
  }
}

/** Both copies stand, or none. Their time is when they arrive: one that was long on its way is new to its receiver. */
const write = async ({ writeRealtime, timeOfWriting: time, zeroAtFirst: read }: Realtime, { ownerId, receiverId, key, receiversKey, message }: UnsentMessage) =>
  writeRealtime('messages', {
    [`${ownerId}/${receiverId}/${key}`]: { ...message, time, type: 'send', read: -1 },
    [`${receiverId}/${ownerId}/${receiversKey}`]: { ...message, time, type: 'receive', read },
  });

/** One that the app was closed over may stand already. The answer is still to come: the next message need not wait for it. */
function* handOver(unsent: UnsentMessage, isSecondTry: boolean) {
  const { realtime, stands } = yield* reach(unsent, isSecondTry);
  return { answer: stands ? undefined : write(realtime, unsent) };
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

function* deliver(unsent: UnsentMessage, isSecondTry: boolean) {
  const { answer } = yield* inTurn('messages', handOver(unsent, isSecondTry)); // they arrive in the order of their writing
  try {
    yield answer;
  } catch (error) {
    // Whoever has just signed out is refused everything: it waits for the next sign-in.
    if (storage.getString('firebaseID') !== unsent.ownerId) return;
    forgetUnsent(unsent.key);
    yield put(actions.messageWaitsNoMore(unsent.key));
    yield* tellList(unsent);
    throw error;
  }
  forgetUnsent(unsent.key);
  yield put(actions.sendMessageSuccess({ ...unsent, message: { ...unsent.message, time: Date.now() + device.clockOffset } }));
  yield* tellList(unsent);
  const sender_name: string = yield* ownName();
  const notification = { ...unsent.notification, sender_name, isDisabledLinkPreview: Boolean(unsent.message.isDisabledLinkPreview) };
  // The message stands, whether or not its receiver is told.
  sendMessageNotification(notification).catch(captureException);
}

/** All tabs find what waits on the device: one of them delivers it. */
function* deliverOnce(unsent: UnsentMessage, isSecondTry = false) {
  yield put(actions.messageWaits(unsent));
  const turn = takeTurn(`message ${unsent.key}`);
  try {
    yield delay(0); // the member sees it before the database is busy with it
    yield turn.comes;
    if (!isSecondTry || isUnsent(unsent)) return yield* deliver(unsent, isSecondTry);
    yield put(actions.messageWaitsNoMore(unsent.key));
    yield* tellList(unsent);
  } finally {
    turn.end();
  }
}

export function* sendMessageWorkerSaga(request: ReturnType<typeof actions.sendMessageRequest>) {
  try {
    const unsent = unsentFrom(request);
    try {
      keepUnsent(unsent);
    } catch (error) {
      captureException(error); // the device is full: it is sent all the same
    }
    yield* deliverOnce(unsent);
  } catch (error) {
    if (request.bar) yield put(giveBack(request.bar, { text: request.message }, request.attachments));
    throw error;
  }
}

function* deliverAgain(unsent: UnsentMessage) {
  const { bar, message: { msg: text = '', attachments = {} } } = unsent;
  try {
    yield* deliverOnce(unsent, true);
  } catch (error) {
    captureException(error);
    if (bar) yield put(giveBack(bar, { text }, attachments));
    yield put(showResponse(error));
  }
}

/** What an earlier launch could not send. */
export function* sendTheUnsent() {
  const { chat }: RootState = yield select();
  const waiting = new Set(chat.unsent.map(({ key }) => key));
  for (const unsent of unsentOf(storage.getString('firebaseID') ?? '')) if (!waiting.has(unsent.key)) yield fork(deliverAgain, unsent);
}

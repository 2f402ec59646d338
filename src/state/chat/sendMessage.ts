import { call, delay, fork, put, race, select, take } from 'redux-saga/effects';
import { sendMessageNotification } from '@/api/notifications';
import { captureException } from '@/platform/device/crash';
import { device } from '@/platform/device/device';
import { takeTurn } from '@/platform/device/otherTabs';
import { storage } from '@/platform/storage/storage';
import { inTurn } from '@/state/actions/inTurn';
import { returnToBar } from '@/state/drafts/sending';
import { showResponse } from '@/state/response';
import { openRealtime, type Realtime } from '@/state/session/realtimeSession';
import type { RootState } from '@/state/store';
import { getOwnerProfileSuccess } from '@/state/users/usersActions';
import * as actions from './chatActions';
import type { UnsentMessage } from './chatActions';
import { newMessageKey } from './messageKey';
import { forgetUnsent, isUnsent, keepUnsent, ownUnsent } from './unsent';

function unsentFrom({ receiverId, message, notification, attachments, isDisabledLinkPreview, bar }: ReturnType<typeof actions.sendMessageRequest>) {
  const ownerId = storage.getString('firebaseID');
  if (!ownerId) throw new Error('A message needs the id of its sender');
  const content = { msg: message, time: Date.now(), attachments, ...(isDisabledLinkPreview && { isDisabledLinkPreview }) };
  const unsent: UnsentMessage = { ownerId, receiverId, key: newMessageKey(), receiversKey: newMessageKey(), message: content, notification, bar };
  // The database refuses a record with an undefined field.
  return JSON.parse(JSON.stringify(unsent)) as UnsentMessage;
}

/** Waits for network, server and sign-in, however long that takes. Only the database itself refuses a message. */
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

/** Writes both copies or none. A message bears the time of its arrival: one that was delayed is new to its receiver. */
const write = async ({ writeRealtime, timeOfWriting: time, zeroAtFirst: read }: Realtime, { ownerId, receiverId, key, receiversKey, message }: UnsentMessage) =>
  writeRealtime('messages', {
    [`${ownerId}/${receiverId}/${key}`]: { ...message, time, type: 'send', read: -1 },
    [`${receiverId}/${ownerId}/${receiversKey}`]: { ...message, time, type: 'receive', read },
  });

/** Returns once the message is handed over, so that the next one can follow. After a restart of the app, it may have arrived already. */
function* handOver(unsent: UnsentMessage, isSecondTry: boolean) {
  const { realtime, stands } = yield* reach(unsent, isSecondTry);
  return { answer: stands ? undefined : write(realtime, unsent) };
}

/** An open dialog shows its messages itself, and the list of dialogs is loaded after it. Otherwise the list has to be brought up to date. */
function* tellList({ receiverId }: UnsentMessage) {
  const { chat }: RootState = yield select();
  if (chat.dialog.key !== receiverId) yield put(actions.getChatUsersRequest(true));
}

/** The own record may still be missing when a member answers from a link or a push. */
function* ownName() {
  let { users }: RootState = yield select();
  if (!users.user) {
    yield race([take(getOwnerProfileSuccess.type), delay(10_000)]);
    ({ users } = yield select());
  }
  return `${users.user?.name ?? ''} ${users.user?.lastname ?? ''}`;
}

function* deliver(unsent: UnsentMessage, isSecondTry: boolean) {
  const { answer } = yield* inTurn('messages', handOver(unsent, isSecondTry)); // in the order in which they were written
  try {
    yield answer;
  } catch (error) {
    // After a sign-out the database refuses everything: the message waits for the next sign-in.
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
  // The message has arrived, whatever becomes of the notification.
  sendMessageNotification(notification).catch(captureException);
}

/** Several tabs find the same waiting messages: only one of them sends each. */
function* deliverOnce(unsent: UnsentMessage, isSecondTry = false) {
  yield put(actions.messageWaits(unsent));
  const turn = takeTurn(`message ${unsent.key}`);
  try {
    yield delay(0); // the message is drawn before the database keeps the browser busy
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
      captureException(error); // the device is full: the message is sent all the same
    }
    yield* deliverOnce(unsent);
  } catch (error) {
    yield put(returnToBar(request.bar, { text: request.message }, request.attachments));
    throw error;
  }
}

function* deliverAgain(unsent: UnsentMessage) {
  const { bar, message: { msg: text = '', attachments = {} } } = unsent;
  try {
    yield* deliverOnce(unsent, true);
  } catch (error) {
    captureException(error);
    yield put(returnToBar(bar, { text }, attachments));
    yield put(showResponse(error));
  }
}

/** Sends what an earlier launch couldn't. */
export function* sendTheUnsent() {
  const { chat }: RootState = yield select();
  const waiting = new Set(chat.unsent.map(({ key }) => key));
  for (const unsent of ownUnsent()) if (!waiting.has(unsent.key)) yield fork(deliverAgain, unsent);
}

import { noAnswer } from '@/api/noAnswer';
import { storage } from '@/platform/storage/storage';
import { mediaActions, selectMediaState } from '@/state/media/media';
import { clearLastSession, closeSession, draftsGivenUp, openSession } from '@/state/session/session';
import { store } from '@/state/store';
import { keptDrafts } from './keptDrafts';
import { isSending, sendDraft, sendOnce, waitingText } from './sending';
import { clearDraft, selectDraft, write } from './writing';

const owner = 'comments/p1';
const photo = { url: 'https://files.example.org/a.webp', key: 'a' };
const { dispatch, getState } = store;
const text = () => selectDraft(getState(), owner).text;
/** What the next launch will find. */
const kept = () => keptDrafts().writing[owner]?.text;
const signIn = (userID: string) => dispatch(openSession({ token: `${userID}'s`, userID }));
function expire() {
  closeSession();
  dispatch(clearLastSession());
}

/** An answer that comes when the test says so. */
function sending() {
  let [accept, refuse] = [() => {}, (_reason: object) => {}];
  const sent: unknown[] = [];
  const isSent = dispatch(
    sendDraft(owner, (draft) => {
      sent.push(draft);
      return new Promise<void>((resolve, reject) => ([accept, refuse] = [resolve, reject]));
    }),
  );
  return { sent, isSent, accept: () => accept(), refuse: (reason: object) => refuse(reason) };
}

beforeEach(() => {
  dispatch(draftsGivenUp());
  signIn('anna');
  dispatch(write({ owner, text: 'Hallo', along: { poll: 1 } }));
});

test.each([
  ['refused', { message: 'Geschlossen' }, false],
  ['lost', noAnswer('Geschlossen'), true],
])('a %s draft is back whole once the text that was written since has gone, and the two stay apart', async (_name, reason, mayHaveArrived) => {
  dispatch(mediaActions.setEditingAttachments({ owner, images: [photo] }));
  const first = sending();
  expect([text(), isSending(getState(), owner)]).toEqual(['', true]);
  dispatch(write({ owner, text: 'Noch was' }));
  first.refuse(reason);
  expect(await first.isSent).toBe(false);
  expect(first.sent).toMatchObject([{ text: 'Hallo', along: { poll: 1 }, images: [photo] }]);
  expect(getState().response.response?.message).toBe('Geschlossen');
  expect([text(), waitingText(getState(), owner), isSending(getState(), owner)]).toEqual(['Noch was', 'Hallo', false]);

  const second = sending();
  second.accept();
  expect(await second.isSent).toBe(true);
  expect(second.sent).toMatchObject([{ text: 'Noch was', sentAt: undefined }]);
  expect(selectDraft(getState(), owner)).toMatchObject({ text: 'Hallo', along: { poll: 1 } });
  expect(selectMediaState(getState(), owner).images).toMatchObject([photo]);
  expect(selectDraft(getState(), owner).sentAt !== undefined).toBe(mayHaveArrived);
});

test('the next launch finds what was not sent, with its dates and stored files, and knows if some were not', async () => {
  const start = new Date(2026, 3, 24);
  dispatch(mediaActions.setEditingAttachments({ owner, images: [photo, { renderUrl: 'blob:', progress: 0 }] }));
  dispatch(write({ owner, along: { start } }));
  expect(keptDrafts()).toEqual({
    writing: { [owner]: { text: 'Hallo', along: { start }, lacksFiles: true } },
    media: { [owner]: { images: [photo], videos: [], documents: [] } },
  });
  const { isSent, accept } = sending();
  dispatch(write({ owner, text: 'Noch was' }));
  expect(Object.values(keptDrafts().writing).map((draft) => draft?.text).toSorted()).toEqual(['Hallo', 'Noch was']);
  accept();
  await isSent;
  expect(Object.keys(keptDrafts().writing)).toEqual([owner]);
  expect(kept()).toBe('Noch was');
  dispatch(clearDraft(owner));
  expect(keptDrafts()).toEqual({ writing: {}, media: {} });
});

test('a poll that was begun for a text goes with it', async () => {
  dispatch(write({ owner: `form/${owner}/poll`, along: { questions: [] } }));
  const { isSent, accept } = sending();
  accept();
  await isSent;
  expect(keptDrafts().writing).toEqual({});
});

test('after a month it is gone', () => {
  jest.advanceTimersByTime(31 * 24 * 60 * 60 * 1000);
  expect(kept()).toBeUndefined();
});

test.each([
  ['anna', 'Hallo'],
  ['bert', ''],
])('of what an expired session has refused, %s finds "%s"', async (next, found) => {
  const { isSent, refuse } = sending();
  expire();
  refuse({ message: 'Error 401' });
  await isSent;
  signIn(next);
  expect([text(), kept() ?? '']).toEqual([found, found]);
});

test('nobody finds what comes back to a member who has been followed by another', async () => {
  const { isSent, refuse } = sending();
  signIn('bert');
  refuse({ message: 'late' });
  await isSent;
  expect([text(), kept()]).toEqual(['', undefined]);
});

test('a full device stops nobody from writing', () => {
  jest.spyOn(storage, 'set').mockImplementation(() => {
    throw new Error('full');
  });
  dispatch(write({ owner, text: 'Hallo zusammen' }));
  jest.mocked(storage.set).mockRestore();
  expect(text()).toBe('Hallo zusammen');
});

const refusal = { message: 'Nein.' };

test.each<[string, { failure: object; arrived?: string; answers: string; sent: number }]>([
  ['arrived without an answer is not sent again', { failure: noAnswer(), arrived: 'earlier', answers: 'earlier', sent: 1 }],
  ['got lost on its way is sent again', { failure: noAnswer(), answers: 'later', sent: 2 }],
  ['was refused is sent again, whatever is there already', { failure: refusal, arrived: 'earlier', answers: 'later', sent: 2 }],
])('what %s', async (name, { failure, arrived, answers, sent }) => {
  let count = 0;
  const send = () => dispatch(sendOnce(name, 'Hallo', () => ((count += 1) === 1 ? Promise.reject(failure) : Promise.resolve('later')), async () => arrived));
  await expect(send()).rejects.toBe(failure);
  await expect(send()).resolves.toBe(answers);
  expect(count).toBe(sent);
  await expect(send()).resolves.toBe('later'); // the same once more is another one
});

test('what may have arrived is looked for again after the second try was refused, such as by an expired session', async () => {
  const find = jest.fn(async () => 'earlier').mockRejectedValueOnce(refusal);
  const send = () => dispatch(sendOnce('kreis/new', 'Hallo', () => Promise.reject(noAnswer()), find));
  await expect(send()).rejects.toEqual(noAnswer());
  await expect(send()).rejects.toBe(refusal);
  await expect(send()).resolves.toBe('earlier');
});

test('what is on its way goes out once, and again only when it was changed or its session has ended', async () => {
  const request = jest.fn(() => new Promise(() => {}));
  const send = (what: string) => void dispatch(sendOnce('report/bert', what, request));
  send('Spam');
  send('Spam');
  expect(request).toHaveBeenCalledTimes(1);
  send('Viel Spam');
  expect(request).toHaveBeenCalledTimes(2);
  expire();
  signIn('anna');
  send('Viel Spam');
  await Promise.resolve();
  expect(request).toHaveBeenCalledTimes(3);
});

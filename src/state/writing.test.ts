import { storage } from '@/platform/storage/storage';
import { keptDrafts } from './keptDrafts';
import { mediaActions, selectMediaState } from './media/media';
import { clearLastSession, closeSession, draftsGivenUp, openSession } from './session/session';
import { store } from './store';
import { clearDraft, selectDraft, sendDraft, write } from './writing';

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

test('a refused draft is back whole, above what was written since', async () => {
  dispatch(mediaActions.setEditingAttachments({ owner, images: [photo] }));
  const { sent, isSent, refuse } = sending();
  expect(text()).toBe('');
  dispatch(write({ owner, text: 'Noch was' }));
  refuse({ message: 'Geschlossen' });

  expect(await isSent).toBe(false);
  expect(sent).toMatchObject([{ text: 'Hallo', along: { poll: 1 }, images: [photo] }]);
  expect(selectDraft(getState(), owner)).toEqual({ text: 'Hallo\nNoch was', along: { poll: 1 } });
  expect(selectMediaState(getState(), owner).images).toMatchObject([photo]);
  expect(getState().response.response?.message).toBe('Geschlossen');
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
  expect(kept()).toBe('Hallo');
  dispatch(write({ owner, text: 'Noch was' }));
  expect(kept()).toBe('Hallo\nNoch was');
  accept();
  await isSent;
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

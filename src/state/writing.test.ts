import { storage } from '@/platform/storage';
import { mediaActions, selectMediaState } from './media/media';
import { store } from './store';
import { selectDraft, sendDraft, write } from './writing';

const owner = 'comments/p1';
const photo = { url: 'https://files.example.org/a.webp', key: 'a' };

test('a refused draft is back whole, above what was written since', async () => {
  storage.set('token', 't');
  store.dispatch(write({ owner, text: 'Hallo', along: { poll: 1 } }));
  store.dispatch(mediaActions.setEditingAttachments({ owner, images: [photo] }));
  let refuse = (_reason: object) => {};
  const sent: unknown[] = [];
  const sending = store.dispatch(
    sendDraft(owner, (draft) => {
      sent.push(draft);
      return new Promise((_resolve, reject) => (refuse = reject));
    }),
  );
  expect(selectDraft(store.getState(), owner).text).toBe('');
  store.dispatch(write({ owner, text: 'Noch was' }));
  refuse({ message: 'Geschlossen' });

  expect(await sending).toBe(false);
  expect(sent).toMatchObject([{ text: 'Hallo', along: { poll: 1 }, images: [photo] }]);
  expect(selectDraft(store.getState(), owner)).toEqual({ text: 'Hallo\nNoch was', along: { poll: 1 } });
  expect(selectMediaState(store.getState(), owner).images).toMatchObject([photo]);
  expect(store.getState().response.response?.message).toBe('Geschlossen');
});

test("the next member's bar stays empty", async () => {
  storage.set('token', 't');
  store.dispatch(write({ owner: 'post/news', text: 'Von Anna' }));
  await store.dispatch(
    sendDraft('post/news', async () => {
      storage.set('token', 'u');
      throw new Error('late');
    }),
  );
  expect(selectDraft(store.getState(), 'post/news').text).toBe('');
});

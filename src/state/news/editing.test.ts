import { keptDrafts } from '@/state/drafts/keptDrafts';
import { putDraft, sendDraft } from '@/state/drafts/sending';
import { clearDraft, selectDraft, write } from '@/state/drafts/writing';
import { mediaActions, selectMediaState } from '@/state/media/media';
import { openSession } from '@/state/session/session';
import { store } from '@/state/store';
import { editOwner, editPost } from './editing';

const { dispatch, getState } = store;
const photo = { url: 'https://files.example.org/a.webp', key: 'a' };
const other = { _id: 'other', content: 'Anderes' };
const owner = editOwner('p');

/** What stands in the bar when the post is edited again, after another one, and was changed elsewhere meanwhile. */
function editAgain(content: string, change: () => void) {
  dispatch(editPost({ _id: 'p', content, images: [photo] }, 'news'));
  change();
  dispatch(editPost(other, 'news'));
  dispatch(editPost({ _id: 'p', content: 'Neuer Stand' }, 'news'));
  return [selectDraft(getState(), owner).text, selectMediaState(getState(), owner).images.length];
}

test.each([
  ['nothing', 'Alt', () => {}, ['Neuer Stand', 0]],
  ['the text', 'Alt', () => dispatch(write({ owner, text: 'Begonnen' })), ['Begonnen', 1]],
  ['a photo without text', '', () => dispatch(mediaActions.setUploadingProgress({ owner, type: 'images', file: { key: 'b', progress: 0 } })), ['', 2]],
])('an edit that was left comes back as far as it was begun: %s', (_what, content, change, expected) => {
  dispatch(write({ owner, text: '' }));
  dispatch(mediaActions.deleteAllAttachments(owner));
  expect(editAgain(content, change)).toEqual(expected);
});

test('a change that was on its way when the app ended is back when the post is edited again', () => {
  dispatch(openSession({ token: 'token', userID: 'anna' }));
  dispatch(clearDraft(owner));
  dispatch(editPost({ _id: 'p', content: 'Alt' }, 'news'));
  dispatch(write({ owner, text: 'Neu' }));
  void dispatch(sendDraft(owner, () => new Promise(() => {})));
  const { writing, media } = keptDrafts();
  for (const place of Object.keys(getState().writing)) dispatch(clearDraft(place));
  for (const [place, draft] of Object.entries(writing)) dispatch(putDraft(place, draft, media[place] ?? {})); // the next launch
  dispatch(editPost({ _id: 'p', content: 'Alt' }, 'news'));
  const { text, opened } = selectDraft(getState(), owner);
  expect([text, opened]).toEqual(['Neu', undefined]);
  expect(Object.keys(getState().writing)).toEqual([owner]);
});

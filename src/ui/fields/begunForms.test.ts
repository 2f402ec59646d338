import { draftStore } from '@/platform/storage/draftStore';
import { storage } from '@/platform/storage/storage';

test('an update finds the texts that members were writing, and no form of another shape', async () => {
  storage.set('userID', 'anna');
  const owners = ['post/news', 'comments/p1', 'chat/bert', 'olderForm/event/new'];
  for (const owner of owners) {
    const files = { images: [], videos: [], documents: [] };
    draftStore.set(`draft/2/anna/${owner}`, JSON.stringify({ draft: { text: 'Hallo', along: {} }, files, at: Date.now() }));
  }
  const { store } = await import('@/state/store');
  const { begunForms } = await import('./useKeptForm');
  const { writing } = store.getState();
  expect(owners.slice(0, 3).map((owner) => writing[owner]?.text)).toEqual(['Hallo', 'Hallo', 'Hallo']);
  expect(begunForms()).toEqual([]);
});

import { draftStore } from '@/platform/storage/draftStore';
import { storage } from '@/platform/storage/storage';

test('an update finds the texts that members were writing', async () => {
  storage.set('userID', 'anna');
  const owners = ['post/news', 'comments/p1', 'chat/bert'];
  const kept = { draft: { text: 'Hallo', along: {} }, files: { images: [], videos: [], documents: [] }, at: Date.now() };
  for (const owner of owners) draftStore.set(`draft/2/anna/${owner}`, JSON.stringify(kept));
  const { store } = await import('@/state/store');
  expect(owners.map((owner) => store.getState().writing[owner]?.text)).toEqual(['Hallo', 'Hallo', 'Hallo']);
});

import { onlineManager } from '@tanstack/react-query';
import { queryClient } from './queryClient';

test('what was asked for without a network is answered once that is back', async () => {
  onlineManager.setOnline(false);
  const answer = queryClient.fetchQuery({ queryKey: ['folder'], queryFn: async () => 'Satzung' });
  onlineManager.setOnline(true);
  await expect(answer).resolves.toBe('Satzung');
});

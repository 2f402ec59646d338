import type { Member } from '../data/members';
import { startDemo } from '../startDemo';
import { startSession } from './session';

test('a record that lacks its lists takes no other one along', async () => {
  const { address, stop } = await startDemo({ port: 0, page: { folder: '.' } });
  const ask = async <Answer>(path: string, method = 'GET', body?: object, token = '') => {
    const headers = { 'content-type': 'application/json', 'x-access-token': token };
    const answer = await fetch(address + path, { method, headers, body: JSON.stringify(body) });
    return (await answer.json()) as Answer;
  };
  try {
    const session = startSession(await ask<Member>('/demo/data/members/anna'));
    await ask('/demo/data/posts/hallo', 'PATCH', { liked_users: null, questions: null, images: null });
    await ask('/demo/data/kreise/vorstand', 'PATCH', { members: null, admins: null });
    const { Data } = await ask<{ Data: { post: { _id: string }[] } }>('/api/v2/post/news/1/100', 'GET', undefined, session);
    expect(Data.post.length).toBeGreaterThan(10);
    expect(Data.post.find(({ _id }) => _id === 'hallo')).toMatchObject({ liked_users: null, questions: null, images: null });
  } finally {
    await stop();
  }
});

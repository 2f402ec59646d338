import { postDate } from './postDate';

const [createdAt, before, after] = ['2024-01-01T00:00:00Z', '2024-02-01T00:00:00Z', '2024-03-01T00:00:00Z'];

test.each([
  [{ createdAt }, 'posted', createdAt],
  [{ createdAt, lastCommentedAt: before }, 'commented', before],
  [{ createdAt, editedAt: before }, 'editedAt', before],
  [{ createdAt, editedAt: after, lastCommentedAt: before }, 'editedAt', after],
  [{ createdAt, editedAt: before, lastCommentedAt: after }, 'commented', after],
  [{ createdAt, editedAt: before, lastCommentedAt: '2024-02-01T01:00:00+01:00' }, 'commented', '2024-02-01T01:00:00+01:00'],
])('%j', (post, what, date) => expect(postDate({ _id: '1', ...post })).toEqual([what, date]));

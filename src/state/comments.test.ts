import type { CommentRecord } from '@/api/CommentRecord';
import { storage } from '@/platform/storage/storage';
import { store } from '@/state/store';
import { backEnd } from '../../tests/backEnd';
import * as comments from './comments';
import { likeCommentRequest, likeEventCommentRequest } from './likes/likesActions';
import { clearNews, getNewsList } from './news/news';

const { dispatch, getState } = store;
const answer = (Data: unknown) => () => ({ body: { Boolean: true, Data } });
const settle = () => jest.advanceTimersByTimeAsync(0);
const shown = () => getState().comments.comments.map(({ _id }) => _id).join(' ');
const cards = () => getState().news.news.news.map(({ _id, commentsAndRepliesCount }) => `${_id}: ${commentsAndRepliesCount}`);

/** What the back end holds, pages of three. */
function serve(postId: string, all: CommentRecord[], replies = 0) {
  for (const page of [1, 2, 3]) {
    const data = all.slice(page * 3 - 3, page * 3);
    backEnd.answers[`GET /v2/comments/${postId}/${page}/3`] = answer({ data, total: all.length, commentsAndRepliesCount: all.length + replies });
  }
}
const comment = (_id: string, fields: Partial<CommentRecord> = {}): CommentRecord => ({ _id, commentableId: 'post', ...fields });
const load = (postId = 'post') => dispatch(comments.getComments({ postId, page: comments.commentPages.nextPage(getState().comments), limit: 3 }));
const written = { post_id: 'post', commenter: 'anna', content: 'Neu', questions: [], images: [], videos: [], documents: [] };

beforeEach(async () => {
  storage.set('token', 'anna-token');
  backEnd.reset({ 'GET /v2/post/news/1/5': answer({ post: [{ _id: 'post' }, { _id: 'other', commentsAndRepliesCount: 2 }], total: 2, page: 1 }) });
  dispatch(comments.clearComments());
  dispatch(comments.clearEventComments());
  dispatch(clearNews());
  await dispatch(getNewsList({ page: 1, limit: 5 }));
});

test('after one is added and one deleted no comment is skipped, and the card counts along', async () => {
  const all = [comment('a'), comment('b', { replyCount: 4 }), comment('c'), comment('d'), comment('e')];
  serve('post', all, 4);
  await load();
  expect(cards()).toEqual(['post: 9', 'other: 2']);

  backEnd.answers['POST /v2/post/comment'] = answer(comment('new'));
  await dispatch(comments.addComment({ comment: written }));
  await dispatch(comments.deleteComment({ comment: comment('b', { replyCount: 4 }), postId: 'post', isAdmin: true }));
  expect([shown(), cards(), getState().comments.commentsAndRepliesCount]).toEqual(['new a c', ['post: 5', 'other: 2'], 5]);

  serve('post', [comment('new'), ...all.filter(({ _id }) => _id !== 'b')]);
  while (comments.commentPages.read(getState().comments).hasMore) await load();
  expect(shown()).toBe('new a c d e');
});

test('the answer to a comment sent just before leaving counts on its card alone', async () => {
  let arrive = () => {};
  backEnd.answers['POST /v2/post/comment'] = () => new Promise((resolve) => (arrive = () => resolve(answer(comment('late'))())));
  serve('post', []);
  serve('other', [comment('x')], 1);
  await load();
  const sending = dispatch(comments.addComment({ comment: written }));
  dispatch(comments.clearComments());
  await load('other');
  arrive();
  await sending;
  expect([shown(), cards()]).toEqual(['x', ['post: 1', 'other: 2']]);
});

test('the first reply to a comment needs no page, further ones come before those that are loaded', async () => {
  serve('post', [comment('quiet'), comment('busy', { replyCount: 3 })], 3);
  await load();
  backEnd.answers['GET /v2/comments/busy/replies/1/2'] = answer({ data: [comment('r1'), comment('r2')], total: 3 });
  await dispatch(comments.getReplies({ commentId: 'busy', page: 1, limit: 2 }));
  for (const commentedEntityId of ['quiet', 'busy']) {
    backEnd.answers['POST /v2/post/comment'] = answer(comment(`to ${commentedEntityId}`));
    await dispatch(comments.addReply({ comment: { ...written, commentedEntityId } }));
  }
  const { replies, comments: all } = getState().comments;
  const repliesTo = (id: string) => ({ ids: replies[id]?.replies.map(({ _id }) => _id), ended: replies[id]?.repliesPaging.ended });
  expect(repliesTo('quiet')).toEqual({ ids: ['to quiet'], ended: true });
  expect(repliesTo('busy')).toEqual({ ids: ['to busy', 'r1', 'r2'], ended: false });
  expect(all.map(({ replyCount }) => replyCount)).toEqual([1, 4]);
});

test('a reply keeps its like when the server says yes, and loses it with the reason after a no', async () => {
  serve('post', [comment('busy', { replyCount: 1 })]);
  await load();
  backEnd.answers['GET /v2/comments/busy/replies/1/10'] = answer({ data: [comment('r1')], total: 1 });
  await dispatch(comments.getReplies({ commentId: 'busy', page: 1 }));
  backEnd.answers['POST /v2/post/comment/like'] = answer(comment('r1', { liked_users: ['anna'] }));
  dispatch(likeCommentRequest('anna', 'r1'));
  await settle();
  expect(getState().comments.replies.busy?.replies).toMatchObject([{ liked_users: ['anna'] }]);

  backEnd.answers['POST /v2/post/comment/like'] = () => ({ status: 403, body: { Boolean: false, Status: 'Nein.' } });
  dispatch(likeCommentRequest('anna', 'busy'));
  expect(getState().likes.wishedLikes).toEqual({ busy: { liked: true, open: 1 } });
  await settle();
  expect(getState().likes.wishedLikes).toEqual({});
  expect(getState().response.response?.message).toBe('Nein.');
});

test.each([
  ['a reply', 'POST /v2/post/comment/like', 'GET /v2/comments/busy/replies/1/10', likeCommentRequest('anna', 'liked'),
    () => dispatch(comments.getReplies({ commentId: 'busy', page: 1 }))],
  ['a comment on an event', 'PUT /events/tour/comment/liked/add-like', 'GET /events/tour/comments/1/10', likeEventCommentRequest('tour', 'anna', 'liked'),
    () => dispatch(comments.getEventComments({ eventId: 'tour', page: 1 }))],
] as const)('a like of %s that has arrived is shown, though its answer got lost', async (_name, like, list, request, open) => {
  backEnd.answers[list] = answer({ data: [comment('liked')], total: 1 });
  await open();
  backEnd.answers[like] = () => ({ status: 504, body: {} });
  backEnd.answers[list] = answer({ data: [comment('liked', { liked_users: ['anna'] })], total: 1 });
  dispatch(request);
  await settle();
  const { replies, eventComments } = getState().comments;
  expect([...eventComments, ...(replies.busy?.replies ?? [])]).toMatchObject([{ liked_users: ['anna'] }]);
});

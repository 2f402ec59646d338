import type { PostRecord } from '@/api/PostRecord';
import { storage } from '@/platform/storage/storage';
import { editKreise, getKreiseAdminPermissions } from '@/state/kreise/kreise';
import { clearPostLikes, getPostLikesRequest, likePostRequest, unlikePostRequest } from '@/state/likes/likesActions';
import { store } from '@/state/store';
import { backEnd } from '../../../tests/backEnd';
import { otherPosts, pinnedPosts } from './feed';
import * as news from './news';

const { dispatch, getState } = store;
const post = (id: number | string, fields: Partial<PostRecord> = {}): PostRecord => ({ _id: `${id}`, ...fields });
const pinned = (id: number) => post(id, { pinToTop: true });
const answer = (Data: unknown) => () => ({ body: { Boolean: true, Data } });

/** The back end's pages: the pinned posts on one, the others five a page. */
function serve(pinnedPosts: PostRecord[], others: PostRecord[]) {
  const pages = Array.from({ length: 9 }, (_none, index) => others.slice(index * 5, index * 5 + 5));
  const feedOf = (feed: string) => ({
    [`GET /v2/post/${feed}/pinned`]: answer({ post: pinnedPosts, total: pinnedPosts.length, page: 1 }),
    ...Object.fromEntries(pages.map((page, index) => [`GET /v2/post/${feed}/${index + 1}/5`, answer({ post: page, total: others.length, page: index + 1 })])),
  });
  backEnd.reset({ ...feedOf('news'), ...feedOf('radverkehr') });
}

const numbers = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_none, index) => from + index);
const feed = () => getState().news.news;
const ids = () => feed().news.map(({ _id }) => _id).join(' ');
const loadPinned = () => dispatch(news.getPinnedPosts({ id: 'news', type: 'news', page: pinnedPosts.nextPage(feed()) }));
const loadOthers = () => dispatch(news.getNewsList({ page: otherPosts.nextPage(feed()), limit: 5 }));
const end = () => ({ pinned: !pinnedPosts.read(feed()).hasMore, others: !otherPosts.read(feed()).hasMore });
const settle = () => jest.advanceTimersByTimeAsync(0);

beforeEach(() => {
  dispatch(news.clearNews());
  dispatch(news.clearKreiseNews());
  storage.set('token', 'anna-token');
});

test('the pinned posts come first, then the others to their end', async () => {
  serve([pinned(1), pinned(2)], numbers(3, 9).map((id) => post(id)));
  await loadPinned();
  expect([ids(), end()]).toEqual(['1 2', { pinned: true, others: false }]);
  while (!end().others) await loadOthers();
  expect(ids()).toBe('1 2 3 4 5 6 7 8 9');
});

test('without pinned posts the others start at once', async () => {
  serve([], [post(1)]);
  await loadPinned();
  expect(end()).toEqual({ pinned: true, others: false });
});

test('after a change of the others no post is skipped', async () => {
  const posts = numbers(1, 12);
  serve([], posts.map((id) => post(id)));
  await loadPinned();
  await loadOthers();
  await dispatch(news.deleteNews({ postId: '2' }));
  dispatch(news.movePost({ postId: '4', pinToTop: true, moveToTop: true }));
  serve([pinned(4)], posts.filter((id) => id !== 2 && id !== 4).map((id) => post(id)));
  while (!end().others) await loadOthers();
  expect(ids()).toBe('4 1 3 5 6 7 8 9 10 11 12');
});

test('a feed that is asked for anew keeps its posts until the new ones are there', async () => {
  serve([], numbers(1, 9).map((id) => post(id)));
  await loadPinned();
  await loadOthers();
  await loadOthers();
  const refresh = () => dispatch(news.refreshFeed({ id: 'news', type: 'news' }));
  backEnd.answers['GET /v2/post/news/1/5'] = () => ({ status: 500, body: { Boolean: false, Status: 'Nein.' } });
  const refused = await refresh();
  expect([ids(), 'error' in refused && refused.error.message]).toEqual(['1 2 3 4 5 6 7 8 9', 'Nein.']);
  serve([pinned(9)], [post(0), ...numbers(1, 8).map((id) => post(id))]);
  await refresh();
  expect(ids()).toBe('9 0 1 2 3 4');
  await loadOthers();
  expect([ids(), end()]).toEqual(['9 0 1 2 3 4 5 6 7 8', { pinned: true, others: true }]);
});

test('the feed goes on while a post is opened, changed or deleted on a bad line', async () => {
  serve([], [post('x')]);
  await loadOthers();
  for (const request of ['GET /v2/postbyid/x', 'DELETE /v2/post/x', 'PUT /v2/post/x']) backEnd.answers[request] = () => new Promise(() => {});
  void dispatch(news.getNewsById({ postId: 'x' }));
  void dispatch(news.deleteNews({ postId: 'x' }));
  void dispatch(news.submitEditing({ postEntity: post('x'), type: 'news' }));
  expect(otherPosts.read(feed()).loading).toBe(false);
});

test('a refused deletion changes nothing', async () => {
  serve([], [post(1)]);
  await loadOthers();
  backEnd.answers['DELETE /v2/post/1'] = () => ({ status: 403, body: { Boolean: false, Status: 'Nein.' } });
  const result = await dispatch(news.deleteNews({ postId: '1' }));
  expect([ids(), feed().loading, 'error' in result && result.error.message]).toEqual(['1', false, 'Nein.']);
});

test.each([
  ['pinned', { pinToTop: true, moveToTop: true }, '3 1 2', true],
  ['moved up once', { pinToTop: false, moveToTop: true }, '3 1 2', false],
  ['unpinned', { pinToTop: false }, '1 2 3', false],
])('a post that is %s is so in the news and in its circle, and keeps the like it got meanwhile', async (_name, change, order, isPinned) => {
  serve([], [post(1), post(2), post(3, { liked_users: ['anna'] })]);
  await loadOthers();
  await dispatch(news.getNewsListById({ kreiseId: 'radverkehr', type: 'kreise', page: 1 }));
  dispatch(news.movePost({ postId: '3', ...change }));
  for (const { news: posts } of [feed(), getState().news.kreise]) {
    const moved = posts.find(({ _id }) => _id === '3');
    expect([posts.map(({ _id }) => _id).join(' '), moved]).toEqual([order, post(3, { liked_users: ['anna'], pinToTop: isPinned })]);
  }
});

test('new posts stand below the pinned ones, and in a circle only when they belong to it', async () => {
  serve([pinned(1)], [post(2)]);
  await loadPinned();
  await loadOthers();
  await dispatch(news.getNewsListById({ kreiseId: 'radverkehr', type: 'kreise', page: 1 }));
  const created = [post('a', { post_type: 'radverkehr' }), post('b', { post_type: 'denkmal' })];
  backEnd.answers['POST /v4/post'] = answer(created);
  const texts = { content: 'Neu', poster: 'anna', showToGuests: 'yes' as const, questions: [], images: [], videos: [], documents: [] };
  await dispatch(news.addNews({ postEntity: { ...texts, post_type: ['radverkehr', 'denkmal'] } }));
  expect([ids(), getState().news.kreise.news.map(({ _id }) => _id)]).toEqual(['1 a b 2', ['a', '2']]);

  // The answer got lost, and the second try names another circle.
  await dispatch(news.addNews({ postEntity: { ...texts, post_type: ['radverkehr', 'vorstand'] }, posted: created.slice(0, 1) }));
  expect(backEnd.calls('POST /v4/post').at(-1)?.body).toMatchObject({ post_type: ['vorstand'] });
});

test('a new post stays when a refresh is answered that was asked for before it', async () => {
  serve([], [post(1)]);
  await loadOthers();
  let arrive = () => {};
  backEnd.answers['GET /v2/post/news/pinned'] = () => new Promise((resolve) => (arrive = () => resolve(answer({ post: [], total: 0, page: 1 })())));
  const refresh = dispatch(news.refreshFeed({ id: 'news', type: 'news' }));
  await settle();
  backEnd.answers['POST /v4/post'] = answer([post('new')]);
  const texts = { content: 'Neu', poster: 'anna', showToGuests: 'yes' as const, questions: [], images: [], videos: [], documents: [] };
  await dispatch(news.addNews({ postEntity: { ...texts, post_type: 'news' } }));
  arrive();
  await refresh;
  expect(ids()).toBe('new 1');
});

test('a like outlives answers that were on their way before, in the feed and above the comments', async () => {
  serve([], [post('late')]);
  await loadOthers();
  const likes: string[] = [];
  const arrivals: (() => void)[] = [];
  const late = (body: () => unknown) => () => {
    const written = answer(body())();
    return new Promise<typeof written>((resolve) => arrivals.push(() => resolve(written)));
  };
  const liked = () => post('late', { liked_users: [...likes] });
  Object.assign(backEnd.answers, {
    'GET /v2/post/news/1/5': late(() => ({ post: [liked()], total: 1, page: 1 })),
    'GET /v2/postbyid/late': late(liked),
    'POST /v2/post/like': () => answer(post('late', { liked_users: likes }))(),
  });
  const asked = [dispatch(news.refreshFeed({ id: 'news', type: 'news' })), dispatch(news.getNewsById({ postId: 'late' }))];
  await settle();
  likes.push('anna');
  dispatch(likePostRequest('anna', 'late'));
  await settle();
  arrivals.splice(0).forEach((arrive) => arrive());
  await settle();
  arrivals.splice(0).forEach((arrive) => arrive());
  await Promise.all(asked);
  expect([feed().news[0], getState().news.currentNews].map((each) => each?.liked_users)).toEqual([['anna'], ['anna']]);
});

test('a renamed circle is offered by its new name, and its posts bear it', async () => {
  serve([], [post(1, { post_type: 'k', kreise_name: 'Alt' }), post(2, { post_type: 'l', kreise_name: 'Anderer' })]);
  Object.assign(backEnd.answers, {
    'GET /v2/kreise/newsfeed-list': answer({ data: [{ _id: 'k', name: 'Alt', isTicked: false }] }),
    'PUT /v2/kreise/k': answer({ _id: 'k' }),
  });
  await Promise.all([loadOthers(), dispatch(news.getKreiseToPost())]);
  await dispatch(editKreise({ kreiseId: 'k', payload: { name: 'Neu' } }));
  expect([getState().news.kreiseForNews[0]?.name, ...feed().news.map(({ kreise_name }) => kreise_name)]).toEqual(['Neu', 'Neu', 'Anderer']);
});

test('a vote and a correction stay when a look at the post is answered that was asked for before them', async () => {
  const questions = (voters: string[]) => [{ _id: 'q', text: 'Wann?', options: [{ _id: 'o', voters: voters.map((user) => ({ user })) }] }];
  const now = { content: 'Alt', questions: questions([]) };
  serve([], [post('x', now)]);
  await loadOthers();
  let arrive = () => {};
  backEnd.answers['GET /v2/postbyid/x'] = () => {
    const written = answer(post('x', now))();
    return new Promise((resolve) => (arrive = () => resolve(written)));
  };
  const look = dispatch(news.renewPost('x'));
  await settle();
  Object.assign(now, { content: 'Neu', questions: questions(['anna']) });
  dispatch(news.changePoll(post('x', now)));
  arrive();
  await settle();
  expect(feed().news).toEqual([post('x', { ...now, content: 'Alt' })]);
  arrive();
  await look;
  expect(feed().news).toEqual([post('x', now)]);
});

test.each([
  ['pictures and no text', { content: '', images: [{ url: 'a.webp' }] }, { show: true, step: 1, value: 'Ein:e Nutzer:in unser App hat ein neues Bild geteilt!', kreiseId: ['k'] }],
  ['a text and no pictures', { content: 'Hallo', images: [] }, { show: false }],
])('reposting is offered for a post with %s: as it has pictures or not', async (_name, fields, expected) => {
  dispatch(news.setSocialMediaPostInitialState());
  backEnd.reset({ 'POST /v4/post': answer([post('a', { socialPosting: true, kreise: 'k' })]) });
  const rest = { poster: 'anna', post_type: 'news' as const, showToGuests: 'yes' as const, questions: [], videos: [], documents: [] };
  await dispatch(news.addNews({ postEntity: { ...rest, ...fields } }));
  expect(getState().news.socialMediaPost).toMatchObject(expected);
});

test('quick taps on one post go out one after the other, and the last one stays', async () => {
  serve([], [post(1)]);
  await loadOthers();
  let answerLike = () => {};
  backEnd.answers['POST /v2/post/like'] = () => new Promise((resolve) => (answerLike = () => resolve(answer(post(1, { liked_users: ['anna'] }))())));
  backEnd.answers['POST /v2/post/unlike'] = answer(post(1, { liked_users: [] }));
  dispatch(likePostRequest('anna', '1'));
  dispatch(unlikePostRequest('anna', '1'));
  await settle();
  expect(backEnd.calls('POST /v2/post/unlike')).toEqual([]);
  answerLike();
  await settle();
  expect(getState().likes.wishedLikes).toEqual({});
  expect(feed().news).toEqual([post(1, { liked_users: [] })]);
  expect(backEnd.calls('POST /v2/post/unlike')[0]?.body).toEqual({ unliked_user: 'anna', post_id: '1' });
});

test.each([
  ['lists nobody', { _id: '1' }, ['bert', 'anna']],
  ['lists the others alone', post(1, { liked_users: ['bert', 'cem'] }), ['bert', 'cem', 'anna']],
  ['is empty', undefined, ['bert', 'anna']],
])('a like stays when the answer %s', async (_name, data, expected) => {
  serve([], [post(1, { liked_users: ['bert'] })]);
  await loadOthers();
  backEnd.answers['POST /v2/post/like'] = answer(data);
  dispatch(likePostRequest('anna', '1'));
  await settle();
  expect([feed().news[0]?.liked_users, getState().likes.wishedLikes]).toEqual([expected, {}]);
});

test('a refused like is taken back with the reason', async () => {
  serve([], [post(1, { liked_users: ['bert'] })]);
  await loadOthers();
  backEnd.answers['POST /v2/post/like'] = () => ({ status: 403, body: { Boolean: false, Status: 'Nein.' } });
  dispatch(likePostRequest('anna', '1'));
  expect(getState().likes.wishedLikes).toEqual({ 1: { liked: true, open: 1 } });
  await settle();
  expect(getState().likes.wishedLikes).toEqual({});
  expect(getState().response.response?.message).toBe('Nein.');
});

test('a list of likers that was closed takes no late answers, also when the next one is open', async () => {
  const answers: (() => void)[] = [];
  const page = (name: string) => ({ body: { Boolean: true, Data: { data: [{ _id: name }], total: 1 } } });
  const later = (name: string) => () => new Promise<object>((resolve) => answers.push(() => resolve(page(name))));
  backEnd.reset({ 'GET /v2/likes/post/1/1/10': later('bert'), 'GET /v2/likes/post/2/1/10': later('cem') });
  dispatch(getPostLikesRequest('1', 1));
  dispatch(clearPostLikes());
  dispatch(getPostLikesRequest('2', 1));
  await settle();
  for (const arrive of answers) arrive();
  await settle();
  expect(getState().likes.postLikes).toEqual([{ _id: 'cem' }]);
});

test("an administrator's rights are asked for once a circle, also when that fails", async () => {
  backEnd.reset({ 'GET /v2/kreise/k/admin/anna/permissions': () => ({ status: 500 }) });
  const ask = () => dispatch(getKreiseAdminPermissions({ kreiseId: 'k', adminId: 'anna' }));
  await Promise.all([ask(), ask()]);
  await ask();
  expect(backEnd.asked).toHaveLength(1);
});

import { storage } from '@/platform/storage/storage';
import { addNews } from '@/state/news/news';
import { store } from '@/state/store';
import { backEnd } from '../../../tests/backEnd';
import { getKreise, getKreiseById, getUserKreise, otherKreise, subscribeKreise } from './kreise';

const { dispatch, getState } = store;
const kreis = { id: 'umbau', name: 'Umbau', last_post: { content: 'Hallo' } };
const answer = (Data: unknown, Total?: number) => () => ({ body: { Boolean: true, Data, Total } });

test('a circle that has let the member in stands among the own ones, and counts once', async () => {
  storage.set('userID', 'bert');
  backEnd.answers['GET /v3/kreise/bert'] = answer([], 0);
  backEnd.answers['GET /v3/kreise/0/10'] = answer([kreis], 1);
  backEnd.answers['GET /v2/kreisebyid/umbau'] = answer({ id: 'umbau', is_subscribed: true });
  backEnd.answers['POST /v2/kreise/subscribe'] = answer({ id: 'umbau' });
  await dispatch(getUserKreise({ page: 1, query: '' }));
  await dispatch(getKreise({ page: 1 }));
  await dispatch(getKreiseById({ id: 'umbau' }));
  const own = { ownerKreise: [{ ...kreis, is_subscribed: true }], kreise: [], kreiseSubscribedCount: 1 };
  expect(getState().kreise).toMatchObject(own);
  expect(backEnd.calls('GET /v2/kreise/newsfeed-list')).toHaveLength(1);

  await dispatch(subscribeKreise({ kreis, is_subscribed: true }));
  expect(getState().kreise).toMatchObject(own);
});

test('the list of the other circles ends, also when one was added above those that are read', async () => {
  let circles = Array.from({ length: 15 }, (_none, place) => ({ id: `${place}` }));
  const pages = [0, 10, 20].map((skip) => `GET /v3/kreise/${skip}/10`);
  pages.forEach((page, place) => (backEnd.answers[page] = () => answer(circles.slice(place * 10, place * 10 + 10), circles.length)()));
  const others = () => otherKreise.read(getState().kreise);
  const readOn = () => dispatch(getKreise({ page: otherKreise.nextPage(getState().kreise) }));
  await dispatch(getUserKreise({ page: 1, query: '' }));
  await readOn();
  circles = [{ id: 'new' }, ...circles];
  for (let asked = 1; others().hasMore && asked < 5; asked += 1) await readOn();
  expect(others()).toMatchObject({ hasMore: false, items: circles.slice(1) });
});

test('a circle that is gone leaves the list once somebody has tried to open it', async () => {
  storage.set('userID', 'bert');
  backEnd.answers['GET /v3/kreise/bert'] = answer([kreis], 1);
  await dispatch(getUserKreise({ page: 1, query: '' }));
  backEnd.answers['GET /v3/kreise/bert'] = answer([], 0);
  backEnd.answers['GET /v2/kreisebyid/umbau'] = () => ({ status: 404, body: { Boolean: false, Status: 'Den gibt es nicht mehr.' } });
  await dispatch(getKreiseById({ id: 'umbau' }));
  await jest.advanceTimersByTimeAsync(0);
  expect(getState().kreise).toMatchObject({ ownerKreise: [], currentKreiseOpening: { failed: true, reason: 'Den gibt es nicht mehr.' } });
});

test('what the member posts is the last post of its circle', async () => {
  storage.set('userID', 'bert');
  backEnd.answers['GET /v3/kreise/bert'] = answer([kreis, { ...kreis, id: 'rad' }], 2);
  await dispatch(getUserKreise({ page: 1, query: '' }));
  backEnd.answers['POST /v4/post'] = answer([{ _id: 'p1', kreise: 'rad', content: 'Morgen um acht', createdAt: '2026-05-04T16:00:00.000Z', sender: { _id: 'bert' } }]);
  const postEntity = { content: 'Morgen um acht', poster: 'bert', post_type: ['rad'], showToGuests: 'yes' as const, questions: [], images: [], videos: [], documents: [] };
  await dispatch(addNews({ postEntity }));
  expect(getState().kreise.ownerKreise).toMatchObject([kreis, { last_post: { content: 'Morgen um acht', time: '2026-05-04T16:00:00.000Z', sender: { _id: 'bert' } } }]);
});

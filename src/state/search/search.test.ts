import { backEnd } from '../../../tests/backEnd';
import { store } from '@/state/store';

const { dispatch, getState } = store;
const units = (...ids: number[]) => ids.map((id) => ({ _id: `${id}` }));

test('the search is there from the first read, though its reducers come with its screens', async () => {
  expect(getState()).toMatchObject({ search: { stadt: { data: [], searchKey: '' } }, globalSearch: { results: {} } });
  const { searchActions } = await import('./search');
  const { setCollapsed } = await import('./globalSearch');
  dispatch(searchActions.setSearchQuery({ key: 'stadt', value: 'Köln' }));
  dispatch(setCollapsed({ key: 'posts', value: true }));
  expect(getState()).toMatchObject({ search: { stadt: { searchKey: 'Köln' }, land: { searchKey: '' } }, globalSearch: { collapsed: { posts: true } } });
});

test('the own units come with every page of the others, and stand there once', async () => {
  const { searchRequest } = await import('./search');
  const pages = [units(4, 5), units(6)];
  backEnd.answers['GET /v2/search/'] = () => ({ body: { Boolean: true, Data: { myClubs: units(1, 2, 3), restClubs: { data: pages.shift(), total: 3 } } } });
  for (const page of [1, 2]) await dispatch(searchRequest({ list: 'zorvelid', page, limit: 30 }));
  const { data, count } = getState().search.zorvelid;
  expect([data.map(({ _id }) => _id), count]).toEqual([['1', '2', '3', '4', '5', '6'], 6]);
});

test('the members who share an interest stay, though the list of all interests opens after them', async () => {
  const { searchActions, searchFilteredRequest, searchRequest } = await import('./search');
  backEnd.answers['GET /v4/searchPaged/interessen'] = () => ({ body: { Boolean: true, Data: { list: [{ _id: 'bert' }], total: 1 } } });
  backEnd.answers['GET /v2/search/'] = () => ({ body: { Boolean: true, Data: { list: [{ name: 'Chorgesang' }], total: 1 } } });
  dispatch(searchActions.setUsersFilter({ key: 'interessen', value: 'Radverkehr' }));
  const members = dispatch(searchFilteredRequest({ list: 'interessen', filter: 'interessen', page: 1 }));
  await dispatch(searchRequest({ list: 'interessen', page: 1, limit: 30, clear: true }));
  await members;
  expect(getState().search.interessen).toMatchObject({ data: [{ name: 'Chorgesang' }], filtered: { filter: 'Radverkehr', users: [{ _id: 'bert' }] } });
});

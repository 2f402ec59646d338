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

test.each([
  [3, 6, true],
  ['3', 6, true],
  [undefined, null, false],
])('the own units come with every page of the others, and stand there once. With %j others there are %j in all', async (total, count, ended) => {
  const { searchRequest } = await import('./search');
  const pages = [units(4, 5), units(6)];
  backEnd.answers['GET /v2/search/'] = () => ({ body: { Boolean: true, Data: { myClubs: units(1, 2, 3), restClubs: { data: pages.shift(), total } } } });
  for (const page of [1, 2]) await dispatch(searchRequest({ list: 'zorvelid', page, limit: 30 }));
  expect(getState().search.zorvelid).toMatchObject({ data: units(1, 2, 3, 4, 5, 6), count, paging: { ended } });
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

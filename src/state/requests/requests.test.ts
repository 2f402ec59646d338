import { storage } from '@/platform/storage/storage';
import { store } from '@/state/store';
import { backEnd } from '../../../tests/backEnd';
import { selectIncRequests } from './requests';
import { getUserRequestsRequest, handleRequestRequest } from './requestsActions';

const settle = () => jest.advanceTimersByTimeAsync(20);
const accepted = (Data?: unknown) => ({ body: { Boolean: true, Data } });
const received = (...ids: string[]) => accepted({ pending_contact_request: ids.map((_id) => ({ _id: `from ${_id}`, id: { _id } })) });
const inbox = () => selectIncRequests(store.getState().requests).map(({ member }) => member._id);

test('an answered request is gone at once, stays so whatever older answers say, and returns with a refusal', async () => {
  storage.set('token', 'anna-token');
  const waiting: ((answer: object) => void)[] = [];
  const later = () => new Promise<object>((resolve) => waiting.push(resolve));
  backEnd.reset({ 'GET /v2/contactrequests': () => received('bo', 'luna'), 'POST /v2/contact/decline/bo': later, 'POST /v2/contact/add/luna': later });
  store.dispatch(getUserRequestsRequest());
  await settle();

  store.dispatch(handleRequestRequest('decline', 'bo'));
  store.dispatch(getUserRequestsRequest());
  await settle();
  expect(inbox()).toEqual(['luna']);
  waiting[0]?.({ status: 400, body: { Boolean: false, Status: 'Nein.' } });
  await settle();
  expect(inbox()).toEqual(['bo', 'luna']);
  expect(store.getState().response).toMatchObject({ response: { message: 'Nein.' } });

  store.dispatch(handleRequestRequest('add', 'luna'));
  backEnd.answers['GET /v2/contactrequests'] = later;
  store.dispatch(getUserRequestsRequest());
  await settle();
  waiting[1]?.(accepted());
  await settle();
  waiting[2]?.(received('bo', 'luna'));
  await settle();
  expect(inbox()).toEqual(['bo']);
  waiting[3]?.(received('bo', 'cem'));
  await settle();
  expect(inbox()).toEqual(['bo', 'cem']);
});

test('a request that was withdrawn meanwhile is refused, and gone', async () => {
  const refused = () => ({ status: 404, body: { Boolean: false, Status: 'Diese Anfrage gibt es nicht mehr.' } });
  backEnd.reset({ 'GET /v2/contactrequests': () => received('bo'), 'POST /v2/contact/add/bo': refused });
  store.dispatch(getUserRequestsRequest());
  await settle();
  backEnd.answers['GET /v2/contactrequests'] = () => received();
  store.dispatch(handleRequestRequest('add', 'bo'));
  await settle();
  expect(inbox()).toEqual([]);
  expect(store.getState().response).toMatchObject({ response: { message: 'Diese Anfrage gibt es nicht mehr.' } });
});

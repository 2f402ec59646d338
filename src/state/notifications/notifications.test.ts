import { backEnd } from '../../../tests/backEnd';
import { PUSH_TYPE } from '@/api/notifications';
import { getNotificationsRequests, seenNotificationsRequests } from './notifications';
import { store } from '@/state/store';

test('what has been seen stays seen when an answer from before comes late', async () => {
  const message = { type: PUSH_TYPE.MESSAGE, entity: 'bert' };
  let letThrough = () => {};
  const late = new Promise<object>((resolve) => (letThrough = () => resolve({ body: { Boolean: true, Data: [message] } })));
  const answers = [late, { body: { Boolean: true, Data: [] } }];
  backEnd.reset({ 'GET /v2/profile/notifications': () => answers.shift() ?? {} });
  const asked = store.dispatch(getNotificationsRequests());
  await store.dispatch(seenNotificationsRequests({ type: message.type, entityId: message.entity }));
  letThrough();
  expect((await asked).payload).toEqual([]);
  expect(store.getState().notifications.message).toEqual([]);
});

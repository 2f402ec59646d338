import { backEnd } from '../../../tests/backEnd';
import type { UserProfile } from '@/api/UserProfile';
import { storage } from '@/platform/storage/storage';
import { getKreiseById } from '@/state/kreise/kreise';
import { changeSubscription } from '@/state/kreise/kreisMembership';
import { store } from '@/state/store';
import { renewOwnRecord } from './renewOwnRecord';
import { getOwnerProfileSuccess } from './usersActions';

const { dispatch, getState } = store;
let stored: UserProfile;

beforeEach(() => {
  stored = { _id: 'anna', language: 'GER', kreise: ['vorstand'] };
  backEnd.reset({ 'GET /v2/profile/me': () => ({ body: { Boolean: true, Data: stored } }) });
  dispatch(getOwnerProfileSuccess(stored));
});

async function comeBack() {
  backEnd.asked = [];
  dispatch(renewOwnRecord());
  await jest.advanceTimersByTimeAsync(0);
  return backEnd.asked.map(({ call }) => call);
}

test('whoever has joined a circle, and writes there when he comes back to the app, isn\'t interrupted by its being loaded anew', async () => {
  const umbau = { id: 'umbau', name: 'Umbau' };
  backEnd.answers['GET /v2/kreisebyid/umbau'] = () => ({ body: { Boolean: true, Data: umbau } });
  await dispatch(getKreiseById({ id: 'umbau' }));
  await dispatch(changeSubscription(umbau, true));
  stored = { ...stored, kreise: ['vorstand', 'umbau'] };
  expect(await comeBack()).toEqual(['GET /v2/profile/me']);
  stored = { ...stored, kreiseAdmin: [{ kreise: 'umbau' }] };
  expect(await comeBack()).toEqual(['GET /v2/profile/me', 'GET /v2/kreisebyid/umbau']);
});

test('a language that was chosen on another device is that of all messages', async () => {
  stored = { ...stored, language: 'ENG' };
  await comeBack();
  expect(getState().users.user?.language).toBe('ENG');
  expect(storage.getString('userLang')).toBe('ENG');
});

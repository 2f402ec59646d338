import { backEnd } from '../../tests/backEnd';
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { storage } from '@/platform/storage/storage';
import { store } from '@/state/store';
import { useBasics } from './useBasics';

const refusal = { status: 500, body: { Boolean: false, Status: 'Datenbank' } };

test.each([
  ['the settings, while nobody is signed in', undefined, 'GET /config', {}],
  ['the own record', 'token', 'GET /v2/profile/me', { _id: 'gabi', isGuest: true }],
])('a launch that lacks %s asks for just that, without a message and with growing pauses', async (_what, token, call, answer) => {
  if (token) storage.set('token', token);
  const begin = Date.now();
  const seconds: number[] = [];
  backEnd.reset({
    [call]: () => {
      seconds.push((Date.now() - begin) / 1000);
      return seconds.length < 4 ? refusal : { body: { Boolean: true, Data: answer } };
    },
  });
  renderHook(() => useBasics(true, true), { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
  await act(() => jest.advanceTimersByTimeAsync(60000));
  expect(seconds).toEqual([1, 3, 7, 15]);
  expect(backEnd.asked).toHaveLength(4);
  expect(store.getState().response.showResponse).toBe(false);
});

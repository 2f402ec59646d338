import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { storage } from '@/platform/storage/storage';
import { store } from '@/state/store';
import { useKept } from './useKept';

test('what is on its way is not sent twice, unless its session has ended without an answer', async () => {
  const { result } = renderHook(() => useKept<string>('report/bert'), { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
  const request = jest.fn(() => new Promise(() => {}));
  const send = () => {
    const [, , sendKept] = result.current;
    void sendKept(request);
  };
  storage.set('token', 'first');
  act(() => result.current[1]('Spam'));
  send();
  send();
  expect(request).toHaveBeenCalledTimes(1);
  storage.set('token', 'second');
  send();
  expect(request).toHaveBeenCalledTimes(2);
});

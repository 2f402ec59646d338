import { renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { openDownload } from '@/platform/files/downloads';
import { store } from '@/state/store';
import { LanguageContextProvider } from '@/texts/LanguageContext';
import { remoteFile, useLocalCopies } from './localCopies';

jest.mock('@/platform/files/downloads', () => ({ openDownload: jest.fn() }));

test('a downloaded file that no app on the phone can open is said to lie among the downloads', async () => {
  jest.mocked(openDownload!).mockRejectedValue(new Error('No app installed for application/acad'));
  const { result } = renderHook(() => useLocalCopies(), {
    wrapper: ({ children }) => <Provider store={store}><LanguageContextProvider settings={{}}>{children}</LanguageContextProvider></Provider>,
  });
  const opening = result.current.open(remoteFile('https://files.example.org/Plan.dwg', 'Plan.dwg', 'application/acad'));
  await jest.advanceTimersByTimeAsync(400);
  await opening;
  expect(store.getState().response).toMatchObject({ showResponse: true, response: { message: expect.stringMatching(/Format.*Downloads folder/s) } });
});

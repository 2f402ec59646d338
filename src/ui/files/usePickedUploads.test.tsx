import { act, renderHook } from '@testing-library/react-native';
import { launchImageLibraryAsync, type ImagePickerResult } from 'expo-image-picker';
import { Provider } from 'react-redux';
import { isUploading, selectMediaState } from '@/state/media/media';
import { store } from '@/state/store';
import { LanguageContextProvider } from '@/texts/LanguageContext';
import { usePickedUploads } from './usePickedUploads';

jest.mock('expo-image-picker');

test('a text waits for the film that an iPhone still fetches from the cloud', async () => {
  let giveUp = (_result: ImagePickerResult) => {};
  jest.mocked(launchImageLibraryAsync).mockReturnValue(new Promise((resolve) => (giveUp = resolve)));
  const { result } = renderHook(() => usePickedUploads({ owner: 'post/news' }), {
    wrapper: ({ children }) => <Provider store={store}><LanguageContextProvider settings={{}}>{children}</LanguageContextProvider></Provider>,
  });
  const isWaiting = () => isUploading(selectMediaState(store.getState(), 'post/news'));
  void result.current.fromGallery();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(isWaiting()).toBe(true);
  giveUp({ canceled: true, assets: null });
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(isWaiting()).toBe(false);
});

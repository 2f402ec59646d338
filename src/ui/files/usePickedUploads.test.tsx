import { act, renderHook } from '@testing-library/react-native';
import { launchImageLibraryAsync, type ImagePickerResult } from 'expo-image-picker';
import { Provider } from 'react-redux';
import { uploadVideo } from '@/api/uploads';
import { isUploading, mediaActions, selectMediaState } from '@/state/media/media';
import { uploadsEnded } from '@/state/media/uploads';
import { store } from '@/state/store';
import { LanguageContextProvider } from '@/texts/LanguageContext';
import { usePickedUploads } from './usePickedUploads';

jest.mock('expo-image-picker');
jest.mock('@/api/uploads');

const owner = 'zorvel/berlin';
const media = () => selectMediaState(store.getState(), owner);
const pass = () => act(() => jest.advanceTimersByTimeAsync(1000));

/** Picks a film that the iPhone still has to fetch from the cloud. */
async function pickFilm() {
  let answer = (_result: ImagePickerResult) => {};
  jest.mocked(launchImageLibraryAsync).mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const { result } = renderHook(() => usePickedUploads({ owner }), {
    wrapper: ({ children }) => <Provider store={store}><LanguageContextProvider settings={{}}>{children}</LanguageContextProvider></Provider>,
  });
  void result.current.fromGallery();
  await pass();
  return (picked: ImagePickerResult) => {
    answer(picked);
    return pass();
  };
}
const film = { canceled: false, assets: [{ uri: 'file:///film.mp4', type: 'video', width: 1, height: 1 }] } satisfies ImagePickerResult;

test('texts and saves wait for the film that an iPhone still fetches from the cloud', async () => {
  const answer = await pickFilm();
  const saved = jest.fn();
  void uploadsEnded(owner).then(saved);
  await pass();
  expect([isUploading(media()), saved.mock.calls.length]).toEqual([true, 0]);
  await answer({ canceled: true, assets: null });
  expect([isUploading(media()), saved.mock.calls.length]).toEqual([false, 1]);
});

test('whoever removes it meanwhile does not get it, and can save at once', async () => {
  const answer = await pickFilm();
  const saving = uploadsEnded(owner);
  store.dispatch(mediaActions.deleteAllAttachments(owner));
  await saving;
  await answer(film);
  expect(uploadVideo).not.toHaveBeenCalled();
});

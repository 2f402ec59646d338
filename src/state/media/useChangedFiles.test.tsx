import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/state/store';
import { mediaActions } from './media';
import { useChangedFiles } from './useChangedFiles';

test('a photo that arrives after the editing has ended takes none of the stored ones away', () => {
  const owner = 'zorvel/berlin';
  const stored = { images: [{ url: 'a' }, { url: 'b' }] };
  const { result, rerender } = renderHook<ReturnType<typeof useChangedFiles>, { isEditing: boolean }>(
    ({ isEditing }) => useChangedFiles(owner, stored, isEditing),
    { initialProps: { isEditing: true }, wrapper: ({ children }) => <Provider store={store}>{children}</Provider> },
  );
  result.current.read(stored); // for a save
  rerender({ isEditing: false });
  act(() => void store.dispatch(mediaActions.setUploadingProgress({ owner, type: 'images', file: { key: 'late', url: 'c' } })));
  rerender({ isEditing: true });
  expect(result.current.read(stored).images.map(({ url }) => url).toSorted()).toEqual(['a', 'b', 'c']);
});

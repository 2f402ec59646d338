import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/state/store';
import { mediaActions } from './media';
import { useChangedFiles } from './useChangedFiles';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

test('a photo that arrives after the editing has ended takes none of the stored ones away', () => {
  const owner = 'zorvel/berlin';
  const stored = { images: [{ url: 'a' }, { url: 'b' }] };
  const { result, rerender } = renderHook<ReturnType<typeof useChangedFiles>, { isEditing: boolean }>(
    ({ isEditing }) => useChangedFiles(owner, stored, isEditing),
    { initialProps: { isEditing: true }, wrapper },
  );
  result.current.read(stored); // for a save
  rerender({ isEditing: false });
  act(() => void store.dispatch(mediaActions.setUploadingProgress({ owner, type: 'images', file: { key: 'late', url: 'c' } })));
  rerender({ isEditing: true });
  expect(result.current.read(stored).images.map(({ url }) => url).toSorted()).toEqual(['a', 'b', 'c']);
});

test('a photo whose answer got lost can still be replaced after a refusal', () => {
  const owner = 'event/tour/title';
  const { result } = renderHook(() => useChangedFiles(owner, { images: [] }), { wrapper });
  const save = (url: string, stored: string[]) => {
    act(() => void store.dispatch(mediaActions.setEditingAttachments({ owner, images: [{ url }] })));
    return result.current.read({ images: stored.map((each) => ({ url: each })) }).images.map((file) => file.url);
  };
  save('a', []); // arrives
  save('b', ['a']); // is refused
  expect(save('b', ['a'])).toEqual(['b']);
});

import { renderHook } from '@testing-library/react-native';
import type { PostRecord } from '@/api/PostRecord';
import { useLearntPosts } from './useLearntPosts';

jest.mock('@/platform/pictures/measurePicture', () => ({ measurePicture: () => new Promise(() => {}) }));

const post = (id: number, images: PostRecord['images'] = []): PostRecord => ({ _id: String(id), images });
const unknown = [{ url: 'https://files.example/later.webp' }];

test('a post whose picture is still to come keeps those below it waiting, but none that was there before a refresh', () => {
  const { result, rerender } = renderHook((posts: PostRecord[]) => useLearntPosts(posts).map(({ _id }) => _id), { initialProps: [post(1), post(2), post(3), post(4, unknown), post(5)] });
  expect(result.current).toEqual(['1', '2', '3']);
  rerender([post(0, unknown), post(1), post(2)]);
  expect(result.current).toEqual(['0', '1', '2']);
});

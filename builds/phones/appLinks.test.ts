import { placeOfLink } from '@/app/places';
import { appLinks, places } from './appLinks';

test('each link that opens the app leads somewhere in it', () => {
  const lost = places.filter((place) => !placeOfLink(`https://app.example.org/${place}/1`, true));
  expect(lost).toEqual([]);
});

test('an address without a slash at its end, in a folder', () => {
  const [filter] = appLinks('https://example.org/app').intentFilters ?? [];
  expect(filter?.data.slice(0, 2)).toEqual([
    { scheme: 'https', host: 'example.org', path: '/app/' },
    { scheme: 'https', host: 'example.org', pathPrefix: '/app/posts-details' },
  ]);
});

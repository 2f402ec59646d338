import { getConfig } from '@/platform/config';
import { profileImagePath } from '@/ui/people/profileImagePath';
import { imagePath, postImagePath } from './imagePath';

const host = getConfig().config.SERVER_PATH?.replace(/\/$/, '');

test.each([
  [imagePath('small', 'a.jpg'), '/avatars/a.jpg'],
  [imagePath('full', 'a.jpg'), '/avatars/full/a.jpg'],
  [postImagePath('full', 'p.jpg'), '/feeds/p.jpg'],
  [postImagePath(null, 'p.jpg'), '/feeds/thumb/p.jpg'],
  [imagePath('small', 'Jörg & Söhne/50%/a%20b?.jpg'), '/avatars/J%C3%B6rg%20%26%20S%C3%B6hne/50%25/a%20b%3F.jpg'],
  [imagePath('small', 'my-http-cat.jpg'), '/avatars/my-http-cat.jpg'],
  [imagePath('small', { url: 'a.jpg' } as unknown as string), '/avatars/a.jpg'],
])('a file on the file host: %j', (source, path) => expect(source).toEqual({ uri: host + path }));

test('a full address stays, a blank one is none', () => {
  expect(imagePath('small', ' HTTPS://example.org/a b.jpg ')).toEqual({ uri: 'HTTPS://example.org/a b.jpg' });
  expect([imagePath('full', '  '), postImagePath('full', ''), profileImagePath('full', { url: ' ' })]).toEqual([undefined, undefined, undefined]);
});

test.each([
  [200, '/avatars/full/a.jpg'],
  [404, '/avatars/a.jpg'],
  [500, '/avatars/full/a.jpg'],
])('a large photo that answers %d', async (status, path) => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValue({ status } as Response);
  await expect(profileImagePath('full', { url: 'a.jpg' })).resolves.toEqual({ uri: host + path });
});

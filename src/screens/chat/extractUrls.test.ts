import { storage } from '@/platform/storage/storage';

const list = '# Version 1\nCOM\nCOMMUNITY\nDE\nINFO\nORG\nXN--P1AI\n<script>\n';

/** Each start of the app reads the stored list anew. */
function startApp(answer: () => Promise<Partial<Response>>) {
  const download = jest.spyOn(globalThis, 'fetch').mockImplementation(answer as typeof fetch);
  download.mockClear();
  let tool!: typeof import('./extractUrls');
  jest.isolateModules(() => {
    jest.doMock('@/platform/storage/storage', () => ({ storage }));
    tool = jest.requireActual('./extractUrls');
  });
  return { ...tool, download };
}
const answers = async () => ({ ok: true, text: async () => list });

test.each([
  ['Siehe https://news.example.org/a?b=1 und www.example.com.', ['https://news.example.org/a?b=1', 'www.example.com']],
  ['shop.community EXAMPLE.COM example.com', ['shop.community', 'example.com']],
  ['https://example.org/fest.', ['https://example.org/fest']],
  ['http://example.org:8080/a', ['http://example.org:8080/a']],
  ['Das war in example.org.Danach Kaffee/Kuchen', ['example.org']],
  ['my.info.example.de', ['my.info.example.de']],
  ['www.müller.de, über.example.org/ä 请看example.org', ['www.müller.de', 'über.example.org/ä', 'example.org']],
  ['anna@example.org', ['example.org']],
  ['Um 12.30 Uhr, z.B. am 3.5.2024', []],
])('%s', async (text, expected) => expect(await startApp(answers).extractUrls(text)).toEqual(expected));

test('the list is downloaded once a week, and only a good one counts', async () => {
  storage.delete('validTlds');
  const refused = startApp(async () => ({ ok: false, status: 503, text: async () => list }));
  await expect(refused.extractUrls('example.org')).rejects.toThrow('503');
  expect(storage.getString('validTlds')).toBeUndefined();

  expect(await startApp(answers).getTlds()).toEqual(['com', 'community', 'de', 'info', 'org', 'xn--p1ai']);
  const next = startApp(answers);
  await next.extractUrls('example.org');
  expect(next.download).not.toHaveBeenCalled();
  storage.set('validTldsExpiry', '1');
  const later = startApp(answers);
  await later.extractUrls('example.org');
  expect(later.download).toHaveBeenCalledTimes(1);
});

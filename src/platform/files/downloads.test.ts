import { PermissionsAndroid, Platform } from 'react-native';

/** Android's folder for downloads gives a second file of one name a number. */
const mockFiles = new Map<string, string>();
jest.mock('react-native-blob-util', () => {
  const missing = () => Promise.reject(new Error('No such file'));
  const fs = {
    dirs: { DownloadDir: '/app', LegacyDownloadDir: '/Download' },
    mkdir: async () => {},
    cp: async (path: string, copy: string) => mockFiles.set(copy, mockFiles.get(path) ?? ''),
    exists: async (path: string) => mockFiles.has(path),
    readFile: async (path: string) => mockFiles.get(path) ?? missing(),
    writeFile: async (path: string, text: string) => mockFiles.set(path, text),
    unlink: async (path: string) => {
      const found = [...mockFiles.keys()].filter((each) => each === path || each.startsWith(`${path}/`));
      if (found.length === 0) return missing();
      found.forEach((each) => mockFiles.delete(each));
    },
  };
  const config = ({ addAndroidDownloads: { path } }: { addAndroidDownloads: { path: string } }) => ({
    fetch: async (_method: string, address: string) => mockFiles.set(path, address),
  });
  const copyToMediaStore = async ({ name }: { name: string }, _kind: string, path: string) => {
    const copy = mockFiles.has(`content://${name}`) ? `content://${name} (1)` : `content://${name}`;
    mockFiles.set(copy, mockFiles.get(path) ?? '');
    return copy;
  };
  const actionViewIntent = async (path: string, type: string | null) => {
    const appsFor = type ?? (path.endsWith('.docx') ? 'application/msword' : '');
    if (appsFor !== 'application/msword') throw new Error(`No app installed for ${appsFor}`);
  };
  return { __esModule: true, default: { fs, config, MediaCollection: { copyToMediaStore }, android: { actionViewIntent } } };
});

beforeEach(() => {
  mockFiles.clear();
  jest.replaceProperty(Platform, 'OS', 'android');
});

test('who removes one of two files of the same name keeps the other, also among the downloads', async () => {
  const { download, isDownloaded, removeDownload } = jest.requireActual<typeof import('./downloads')>('./downloads');
  const [older, newer] = ['2025', '2026'].map((year) => ({ address: `https://example.org/${year}/Protokoll.pdf`, name: 'Protokoll.pdf', type: 'application/pdf' }));
  if (!older || !newer) return;
  await download(older);
  await download(newer);
  await removeDownload(newer);
  expect([await isDownloaded(older), await isDownloaded(newer)]).toEqual([true, false]);
  expect([...mockFiles].filter(([path]) => path.startsWith('content:'))).toEqual([['content://Protokoll.pdf', older.address]]);
});

test('before Android 10 a download lies among the others under its own name, and is there too for whoever refuses that', async () => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(28);
  const { download, isDownloaded, removeDownload } = jest.requireActual<typeof import('./downloads')>('./downloads');
  const file = { address: 'https://example.org/1', name: 'Protokoll März.pdf', type: 'application/pdf' };
  const copies = () => [...mockFiles.keys()].filter((path) => path.startsWith('/Download/'));
  const ask = jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('granted');
  await download(file);
  expect(copies()).toEqual([expect.stringMatching(/\/Protokoll März\.pdf$/)]);
  await removeDownload(file);
  expect(copies()).toEqual([]);
  ask.mockResolvedValue('never_ask_again');
  await download(file);
  expect([copies(), await isDownloaded(file)]).toEqual([[], true]);
});

test('a file whose type nobody has told opens by the ending of its name', async () => {
  const { openDownload } = jest.requireActual<typeof import('./downloads')>('./downloads');
  const file = { address: 'https://example.org/2', name: 'Satzung.docx', type: 'application/octet-stream' };
  await openDownload(file);
  await expect(openDownload({ ...file, name: 'Satzung' })).rejects.toThrow();
});

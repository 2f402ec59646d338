import { File } from 'expo-file-system';
import { fileForm, sendForm } from './fileForm';

const mockUpload = jest.fn(async (_address: string, _options: object) => ({ status: 200, body: '{}' }));
const mockDisk = new Set<string>();
jest.mock('expo-file-system', () => ({
  UploadType: { MULTIPART: 1 },
  Paths: {},
  Directory: jest.fn((_cache: object, name: string) => ({
    create() {
      if (mockDisk.has(name)) throw new Error('It is there already');
      mockDisk.add(name);
    },
    get exists() {
      return mockDisk.has(name);
    },
    delete: () => mockDisk.delete(name),
  })),
  File: jest.fn(() => ({ copy: async () => {}, upload: mockUpload })),
}));

beforeAll(() => {
  globalThis.FormData = jest.requireActual('react-native/Libraries/Network/FormData').default; // that of phones
});

const film = { uri: 'file:///cache/1234.mov', name: 'Fest am See.mov', type: 'video/quicktime', size: 400_000_000 };
const book = { uri: 'file:///cache/book.pdf', name: 'Chronik.pdf', type: 'application/pdf', size: 80_000_000 };
const cover = { uri: 'file:///cache/cover.png', name: 'cover.png', type: 'image/png' };

test.each([
  ['film', { video: film }, { fieldName: 'video', mimeType: 'video/quicktime' }, 'Fest%20am%20See.mov'],
  ['document, without its cover', { document: book, thumb: cover }, { fieldName: 'document', mimeType: 'application/pdf' }, 'Chronik.pdf'],
])("an iPhone's memory is too small for a long %s: it is sent from the disk", async (_kind, files, part, name) => {
  const { signal } = new AbortController();
  const send = () => sendForm('https://app.test/upload', { method: 'POST', headers: { token: 'anna' }, body: fileForm(files), signal });
  const [answer] = await Promise.all([send(), send()]); // picked together
  expect([answer.status, await answer.text()]).toEqual([200, '{}']);
  expect(File).toHaveBeenCalledWith(expect.anything(), name);
  expect(mockUpload).toHaveBeenCalledWith('https://app.test/upload', expect.objectContaining({ ...part, headers: { token: 'anna' }, signal }));
  mockUpload.mockRejectedValueOnce(new Error('Cut off'));
  await expect(send()).rejects.toThrow('Cut off');
  expect(mockDisk.size).toBe(0);
});

import { File } from 'expo-file-system';
import { fileForm, sendForm } from './fileForm';

const mockUpload = jest.fn(async (_address: string, _options: object) => ({ status: 200, body: '{}' }));
jest.mock('expo-file-system', () => ({
  UploadType: { MULTIPART: 1 },
  Paths: {},
  Directory: jest.fn(() => ({ create() {}, delete() {} })),
  File: jest.fn(() => ({ copy: async () => {}, upload: mockUpload })),
}));

test("an iPhone's memory is too small for a long film: it is sent from the disk, under its own name", async () => {
  const video = { uri: 'file:///tmp/1234.mov', name: 'Sommerfest.mov', type: 'video/quicktime', size: 400_000_000 };
  const answer = await sendForm('https://app.test/video', { method: 'POST', headers: { token: 'anna' }, body: fileForm({ video }) });
  expect([answer.status, await answer.text()]).toEqual([200, '{}']);
  expect(File).toHaveBeenCalledWith(expect.anything(), 'Sommerfest.mov');
  expect(mockUpload).toHaveBeenCalledWith('https://app.test/video', expect.objectContaining({ fieldName: 'video', mimeType: 'video/quicktime', headers: { token: 'anna' } }));
});

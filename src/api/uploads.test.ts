import { sendForm } from '@/platform/files/fileForm';
import { uploadDocument } from './uploads';

jest.mock('@/platform/files/fileForm', () => ({ fileForm: () => new FormData(), sendForm: jest.fn() }));

test.each([
  ['Protokoll%20M%C3%A4rz.pdf', 'Protokoll März.pdf'],
  ['Protokoll März.pdf', 'Protokoll März.pdf'],
  ['20260301.pdf', '20260301.pdf'],
])('a file that arrives as %s is called %s', async (fileName, name) => {
  const answer = { url: 'https://files.example.org/1', fileName };
  jest.mocked(sendForm).mockResolvedValue({ status: 200, text: async () => JSON.stringify(answer) });
  expect(await uploadDocument({ uri: 'file:///1', name: 'Protokoll März.pdf', type: 'application/pdf' })).toEqual({ ...answer, fileName: name });
});

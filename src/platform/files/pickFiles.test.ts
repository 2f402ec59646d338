import { launchImageLibraryAsync } from 'expo-image-picker';
import { chooseFromGallery } from './pickFiles';

jest.mock('expo-image-picker');

it('takes a film that an iPhone has moved to its cloud', async () => {
  jest.mocked(launchImageLibraryAsync).mockImplementation(async ({ shouldDownloadFromNetwork } = {}) => {
    if (!shouldDownloadFromNetwork) throw new Error('PHPhotosErrorDomain 3164');
    return { canceled: false, assets: [{ uri: 'file:///cache/IMG_1.MOV', fileName: 'IMG_1.MOV', mimeType: 'video/quicktime', width: 1, height: 1 }] };
  });
  const picking = chooseFromGallery({ pictures: true, videos: true });
  await jest.runAllTimersAsync();
  expect(await picking).toMatchObject([{ name: 'IMG_1.MOV', type: 'video/quicktime' }]);
});

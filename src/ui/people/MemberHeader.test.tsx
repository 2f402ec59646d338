import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { queryClient } from '@/api/queryClient';
import { LanguageContextProvider } from '@/texts/LanguageContext';
import { MemberHeader } from './MemberHeader';

jest.mock('@/ui/files/LightboxView', () => {
  const { Text } = jest.requireActual<typeof import('react-native')>('react-native');
  return { LightboxView: ({ images, showImage }: { images: { uri: string }[]; showImage: boolean }) => (showImage ? <Text>{images[0]?.uri}</Text> : null) };
});

const settings = {};
const header = (name: string, photo?: string) => (
  <LanguageContextProvider settings={settings}>
    <MemberHeader sender={{ _id: name, name, photo }} route="Dialogs" />
  </LanguageContextProvider>
);
const settle = (event: () => void) =>
  act(async () => {
    event();
    await jest.advanceTimersByTimeAsync(20);
  });

afterAll(() => queryClient.clear());

test('the picture that opens is the one of the member who is shown now', async () => {
  const answers = new Map<string, (status: number) => void>();
  jest.spyOn(global, 'fetch').mockImplementation((address) =>
    new Promise((resolve) => answers.set(String(address).replace(/.*\//, ''), (status) => resolve({ status } as Response))));

  render(header('Anna', 'anna.webp'));
  await settle(() => screen.rerender(header('Bert', 'bert.webp')));
  await settle(() => answers.get('bert.webp')?.(404)); // has no large one
  await settle(() => answers.get('anna.webp')?.(200));
  await settle(() => fireEvent.press(screen.getByLabelText('Bild Bert')));
  expect(screen.getByText(/\/avatars\/bert\.webp$/)).toBeTruthy();
});

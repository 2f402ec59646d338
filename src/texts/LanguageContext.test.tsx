import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { environment } from '@/platform/environment';
import { storage } from '@/platform/storage/storage';
import { LanguageContextProvider, useLanguage, useLanguageContext } from './LanguageContext';
import type { LanguageDictionary } from './LanguageDictionary';

jest.mock('@/platform/environment', () => ({ environment: {} }));

let mockOffline = false;
jest.mock('./industries/FRA', () => {
  if (mockOffline) throw new Error('The file did not arrive');
  return jest.requireActual('./industries/FRA');
});

const seen: LanguageDictionary[] = [];

function Screen() {
  const language = useLanguage();
  const { setLanguage } = useLanguageContext();
  seen.push(language);
  return <Text onPress={() => setLanguage('FRA')}>{`${language.key}: ${language.signUpDefault.guest}`}</Text>;
}

const app = (settings = {}, ownLanguage?: string) => (
  <LanguageContextProvider settings={settings} ownLanguage={ownLanguage}><Screen /></LanguageContextProvider>
);

beforeEach(() => {
  Object.assign(environment, { APP_NAME: 'plemora' });
  storage.delete('userLang');
  seen.length = 0;
});

test.each([
  { own: 'GER', stored: 'ENG', edition: 'vux', speaks: 'GER' },
  { own: '', stored: 'ENG', edition: 'plemora', speaks: 'ENG' },
  { own: undefined, stored: '', edition: 'vux', speaks: 'ENG' },
  { own: undefined, stored: undefined, edition: 'plemora', speaks: 'GER' },
  { own: 'constructor', stored: 'ENG', edition: 'vux', speaks: 'GER' },
])('own record $own, device $stored, edition $edition: speaks $speaks', async ({ own, stored, edition, speaks }) => {
  Object.assign(environment, { APP_NAME: edition });
  if (stored !== undefined) storage.set('userLang', stored);
  render(app({}, own));
  expect(await screen.findByText(new RegExp(`^${speaks}:`), undefined, { timeout: 10_000 })).toBeOnTheScreen();
});

test('readers keep the same dictionary until a word of the server changes', () => {
  const { rerender } = render(app({ loading: true }));
  rerender(app({ loading: false, guest_naming_singular: 'Gast' }));
  expect(new Set(seen).size).toBe(1);
  rerender(app({ guest_naming_singular: 'Schnuppermitglied' }));
  expect(screen.getByText('GER: Registrieren als Schnuppermitglied')).toBeOnTheScreen();
});

test('the old texts stay until the chosen language has arrived, however late', async () => {
  mockOffline = true;
  render(app());
  fireEvent.press(screen.getByText(/^GER:/));
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(screen.getByText(/^GER:/)).toBeOnTheScreen();
  mockOffline = false;
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(screen.getByText(/^FRA:/)).toBeOnTheScreen();
});

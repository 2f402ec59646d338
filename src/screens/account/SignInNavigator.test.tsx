import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { navigationRef, navigationService } from '@/navigation/navigationService';
import { environment } from '@/platform/environment';
import { getAppValues } from '@/state/common';
import { store } from '@/state/store';
import { LanguageContextProvider } from '@/texts/LanguageContext';
import { SignInNavigator } from './SignInNavigator';

const open = () =>
  render(
    <Provider store={store}>
      <LanguageContextProvider settings={{}}>
        <NavigationContainer ref={navigationRef}>
          <SignInNavigator />
        </NavigationContainer>
      </LanguageContextProvider>
    </Provider>,
  );

afterEach(() => jest.restoreAllMocks());

test.each([
  ['a forgotten password', 'Passwort vergessen?', 'Abbrechen', 'true'],
  ['the registration', 'Registrieren', 'Login', 'true'],
  ['the registration, with which some editions open', 'Registrieren', 'Login', 'false'],
])('who came for a document still gets there after a look at %s', (_detour, there, back, firstLogin) => {
  jest.replaceProperty(environment, 'FIRST_LOGIN', firstLogin);
  open();
  const link = ['SignIn', { redirectTo: 'https://example.org/a.pdf' }] as const;
  act(() => navigationService.navigate(...link));
  fireEvent.press(screen.getByText(there));
  expect(navigationService.here()).not.toEqual(link);
  fireEvent.press(screen.getByText(back));
  expect(navigationService.here()).toEqual(link);
});

test('the ways to register stay in view while settings that did not come are asked for again', () => {
  open();
  const isOffered = () => screen.queryByText('Hier einfach registrieren') !== null;
  act(() => void store.dispatch(getAppValues.pending('launch', undefined)));
  fireEvent.press(screen.getByText('Registrieren'));
  expect(isOffered()).toBe(false);
  act(() => void store.dispatch(getAppValues.rejected(null, 'launch', undefined)));
  expect(isOffered()).toBe(true);
  act(() => void store.dispatch(getAppValues.pending('again', undefined)));
  expect(isOffered()).toBe(true);
});

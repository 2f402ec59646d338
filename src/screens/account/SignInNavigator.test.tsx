import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { navigationRef, navigationService } from '@/navigation/navigationService';
import { store } from '@/state/store';
import { LanguageContextProvider } from '@/texts/LanguageContext';
import { SignInNavigator } from './SignInNavigator';

test.each([
  ['a forgotten password', 'Passwort vergessen?', 'Abbrechen'],
  ['the registration', 'Registrieren', 'Login'],
])('who came for a document still gets there after a look at %s', (_detour, there, back) => {
  render(
    <Provider store={store}>
      <LanguageContextProvider settings={{}}>
        <NavigationContainer ref={navigationRef}>
          <SignInNavigator />
        </NavigationContainer>
      </LanguageContextProvider>
    </Provider>,
  );
  const link = ['SignIn', { redirectTo: 'https://example.org/a.pdf' }] as const;
  act(() => navigationService.navigate(...link));
  fireEvent.press(screen.getByText(there));
  expect(navigationService.here()).not.toEqual(link);
  fireEvent.press(screen.getByText(back));
  expect(navigationService.here()).toEqual(link);
});

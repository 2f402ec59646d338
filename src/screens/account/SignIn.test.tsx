import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/state/store';
import { LanguageContextProvider } from '@/texts/LanguageContext';
import { SignInNavigator } from './SignInNavigator';

jest.mock('@/platform/storage/credentials', () => ({ loadCredentials: async () => ({ email: 'anna@example.org', password: 'Geheim-1' }) }));

test('nobody can read the password of the member who has signed out', async () => {
  render(
    <Provider store={store}>
      <LanguageContextProvider settings={{}}>
        <NavigationContainer><SignInNavigator /></NavigationContainer>
      </LanguageContextProvider>
    </Provider>,
  );
  const eye = () => screen.queryByLabelText('Passwort anzeigen');
  const password = await screen.findByDisplayValue('Geheim-1');
  for (const text of ['Geheim-1', 'Geheim-12', 'Gehei', 'e']) {
    fireEvent.changeText(password, text);
    expect([eye(), screen.getByDisplayValue(text).props.secureTextEntry]).toEqual([null, true]);
  }
  fireEvent.changeText(password, 'N');
  expect(eye()).toBeTruthy();
});

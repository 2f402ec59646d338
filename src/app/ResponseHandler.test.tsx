/*
 * Checks how messages dispatched to the store appear in and vanish from the dialog. The app's own
 * store is used and outlives each test, so a message left open is still there when the next test
 * renders, until another one replaces it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { showResponse } from '@/state/response';
import { store } from '@/state/store';
import { LanguageContextProvider } from '@/texts/LanguageContext';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { ResponseHandler, ResponseModal } from './ResponseHandler';

/**
 * act lets React finish the update and its effects before the next line queries the screen.
 */
const show = (...message: Parameters<typeof showResponse>) => act(() => store.dispatch(showResponse(...message)));

// Loads the dialog's module up front, so that the synchronous queries below need not wait for the
// Suspense boundary.
beforeAll(ResponseModal.prepare);
beforeEach(() => {
  render(
    <Provider store={store}>
      <LanguageContextProvider settings={{}}>
        <ResponseHandler>
          <Text>The app</Text>
        </ResponseHandler>
      </LanguageContextProvider>
    </Provider>,
  );
});

test('the last message wins, and a replaced one does nothing when it is closed', () => {
  const done: string[] = [];
  show({ message: 'First', onClick: () => done.push('first') });
  show({ message: 'Second', onClick: () => done.push('second') });
  expect(screen.queryByText('First')).toBeNull();
  // Only the second message's onClick runs; the first was replaced before it could be closed, so
  // done holds one entry.
  fireEvent.press(screen.getByText('OK'));
  expect(done).toEqual(['second']);
  expect(screen.queryByText('Second')).toBeNull();
});

test('a further button leaves the dialog open', () => {
  const pressed = jest.fn();
  show({ message: 'Really?', options: [<ButtonBackground key="yes" label="Yes" onPress={pressed} />] });
  fireEvent.press(screen.getByText('Yes'));
  expect(pressed).toHaveBeenCalled();
  // With options present the closing button takes its label from the dictionary, German here,
  // instead of the fixed OK.
  fireEvent.press(screen.getByText('Abbrechen'));
  expect(screen.queryByText('Really?')).toBeNull();
});

test('an instruction is never seen', () => {
  show({ message: 'no connection', immediately: true }, 'ServerIsDown');
  expect(screen.queryByText('no connection')).toBeNull();
  // The handler's effect has already dispatched hideResponse, so the flag is down again.
  expect(store.getState().response.showResponse).toBe(false);
});

// The first row nests a message in a message and expects the inner text alone. The TypeError has a
// text as well, but that must not reach the screen.
test.each<[string, unknown, RegExp]>([
  ['a failure inside of a message', { message: { message: 'Too long' } }, /^Too long$/],
  ['a failure of the platform', new TypeError('x is not a function'), /^Unbekannter Fehler/],
  ['a message that is no text', { message: ['Too long'] }, /^Unbekannter Fehler/],
])('shows %s', (_name, message, text) => {
  show(message);
  expect(screen.getByText(text)).toBeOnTheScreen();
});

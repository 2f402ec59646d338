import { createAsyncThunk } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ActivityIndicator, Alert, Text } from 'react-native';
import { Provider } from 'react-redux';
import { hideResponse } from '@/state/response';
import { store } from '@/state/store';
import { confirm } from '@/ui/dialogs/confirm';
import { ButtonBackground } from './ButtonBackground';
import { Touchable } from './Touchable';

test('a second tap does nothing until the first one is answered, whatever the answer', async () => {
  const answers: (() => void)[] = [];
  const send = jest.fn(() => new Promise<void>((resolve) => answers.push(resolve)));
  render(<Touchable hasText onPress={send}><Text>Senden</Text></Touchable>);
  const tap = () => fireEvent.press(screen.getByText('Senden'));

  tap();
  tap();
  expect(send).toHaveBeenCalledTimes(1);

  await act(async () => answers[0]?.());
  tap();
  expect(send).toHaveBeenCalledTimes(2);
});

test('an action that is done at once can follow itself', () => {
  const count = jest.fn();
  render(<Touchable label="Mehr" onPress={count} />);
  fireEvent.press(screen.getByLabelText('Mehr'));
  fireEvent.press(screen.getByLabelText('Mehr'));
  expect(count).toHaveBeenCalledTimes(2);
});

const refuse = createAsyncThunk('test/refuse', async (error: unknown) => {
  throw error;
});

test.each<[string, () => unknown, string | undefined]>([
  ['a refusal', () => Promise.reject({ message: 'Nein.' }), 'Nein.'],
  ['a refused thunk', () => store.dispatch(refuse({ message: 'Nein.' })), 'Nein.'],
  ['a fault of our own', () => JSON.parse('<html>'), undefined],
  ['a fault inside a thunk', () => store.dispatch(refuse(new TypeError('x is undefined'))).unwrap(), undefined],
])('%s is told, and the control can be pressed again', async (_name, onPress, text) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  store.dispatch(hideResponse());
  const press = jest.fn(onPress);
  render(<Provider store={store}><Touchable label="Los" onPress={press} /></Provider>);
  const tap = () => act(async () => void fireEvent.press(screen.getByLabelText('Los')));
  await tap();
  expect(store.getState().response).toEqual({ showResponse: true, response: { message: text, route: null }, number: expect.any(Number) });
  await tap();
  expect(press).toHaveBeenCalledTimes(2);
});

test('a button turns while something is sent, not while its member is asked', async () => {
  const question = jest.spyOn(Alert, 'alert').mockReturnValue();
  const remove = async () => {
    if (await confirm({ title: 'Löschen?' })) await new Promise(() => {});
  };
  render(<ButtonBackground label="Löschen" onPress={remove} />);
  fireEvent.press(screen.getByText('Löschen'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.UNSAFE_queryByType(ActivityIndicator)).toBeNull();
  await act(async () => question.mock.lastCall?.[2]?.[0]?.onPress?.());
  expect(screen.UNSAFE_queryByType(ActivityIndicator)).not.toBeNull();
});

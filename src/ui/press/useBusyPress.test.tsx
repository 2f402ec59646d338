import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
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

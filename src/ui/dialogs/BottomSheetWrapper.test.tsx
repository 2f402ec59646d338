import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { LanguageContextProvider } from '@/texts/LanguageContext';
import { BottomSheetWrapper } from './BottomSheetWrapper';

const remove = jest.fn();

const Post = ({ id }: { id?: string }) => (
  <LanguageContextProvider settings={{}}>
    {id && (
      <BottomSheetWrapper>
        <BottomSheetWrapper.Trigger label="Mehr">
          <Text>…</Text>
        </BottomSheetWrapper.Trigger>
        <BottomSheetWrapper.Modal>
          <BottomSheetWrapper.Button label="Löschen" icon={<Text>x</Text>} onPress={() => remove(id)} />
        </BottomSheetWrapper.Modal>
      </BottomSheetWrapper>
    )}
  </LanguageContextProvider>
);

test('a row acts once, half a second later, on the post that the menu was opened for', async () => {
  jest.useFakeTimers();
  render(<Post id="first" />);
  fireEvent.press(screen.getByLabelText('Mehr'));
  screen.rerender(<Post id="second" />); // the list has moved on
  const row = screen.getByText('Löschen');
  fireEvent.press(row);
  fireEvent.press(row);
  screen.rerender(<Post />);

  await act(() => jest.advanceTimersByTimeAsync(490));
  expect(remove).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(20));
  expect(remove.mock.calls).toEqual([['first']]);
});

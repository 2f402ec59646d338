import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';
import { LanguageContextProvider } from '@/texts/LanguageContext';
import { BottomSheetWrapper } from './BottomSheetWrapper';

const remove = jest.fn();

const Post = ({ id, loaded = 0 }: { id?: string; loaded?: number }) => (
  <LanguageContextProvider settings={{}}>
    {id && (
      <BottomSheetWrapper entry={id}>
        <BottomSheetWrapper.Trigger label="Mehr">
          <Text>…</Text>
        </BottomSheetWrapper.Trigger>
        <BottomSheetWrapper.Modal>
          <BottomSheetWrapper.Button label="Löschen" icon={<Text>x</Text>} onPress={() => remove(id)} />
          <Text>{loaded} %</Text>
        </BottomSheetWrapper.Modal>
      </BottomSheetWrapper>
    )}
  </LanguageContextProvider>
);

test('a row acts once, half a second later, on the post that the menu was opened for', async () => {
  render(<Post id="first" />);
  fireEvent.press(screen.getByLabelText('Mehr'));
  screen.rerender(<Post id="second" />); // the list has moved on
  const row = await screen.findByText('Löschen');
  fireEvent.press(row);
  fireEvent.press(row);
  screen.rerender(<Post />);

  await act(() => jest.advanceTimersByTimeAsync(490));
  expect(remove).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(20));
  expect(remove.mock.calls).toEqual([['first']]);
});

test('an open menu follows its own entry, and none that takes its place in the list', () => {
  render(<Post id="first" loaded={10} />);
  fireEvent.press(screen.getByLabelText('Mehr'));
  screen.rerender(<Post id="first" loaded={60} />);
  expect(screen.getByText('60 %')).toBeVisible();
  screen.rerender(<Post id="second" loaded={0} />);
  expect(screen.getByText('60 %')).toBeVisible();
});

test.each([['accessibilityEscape', false, true], ['requestClose', true, true], ['requestClose', false, false]])(
  'whoever listens to the screen leaves a menu by the phone\'s own ways, since nobody can tap beside it then (%s, %s)',
  async (way, isListening, closes) => {
    jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(isListening);
    render(<Post id="first" />);
    fireEvent.press(screen.getByLabelText('Mehr'));
    fireEvent(await screen.findByText('Löschen'), way);
    await act(async () => {}); // the system says first whether anybody listens
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(screen.queryByText('Löschen') === null).toBe(closes);
  },
);

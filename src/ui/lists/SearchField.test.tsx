import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { LanguageContextProvider } from '@/texts/LanguageContext';
import { SearchField } from './SearchField';

/** An iPhone takes its own word for the last one when the field is left, unless it may not. */
function putKeyboardAway(word: string) {
  const field = screen.getByLabelText('Mitglied');
  if (field.props.autoCorrect !== false) fireEvent.changeText(field, word);
  fireEvent(field, 'blur');
  act(() => jest.runAllTimers());
}

test('a name is searched for as it was typed', () => {
  const onSearch = jest.fn();
  render(
    <LanguageContextProvider settings={{}}>
      <SearchField placeholder="Mitglied" onSearch={onSearch} />
    </LanguageContextProvider>,
  );
  fireEvent.changeText(screen.getByLabelText('Mitglied'), 'Kaur');
  putKeyboardAway('Kauf');
  expect(onSearch).toHaveBeenLastCalledWith('Kaur');
});

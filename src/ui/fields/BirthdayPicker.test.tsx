import DateTimePicker from '@react-native-community/datetimepicker';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { LanguageContextProvider } from '@/texts/LanguageContext';
import { BirthdayPicker } from './BirthdayPicker';

it.each([
  ['Abbrechen', 0],
  ['Speichern', 1],
])('%s closes the picker and sets %s birthdays', (button, times) => {
  const onSubmit = jest.fn();
  const closeModal = jest.fn();
  render(
    <LanguageContextProvider settings={{}}>
      <BirthdayPicker showModal closeModal={closeModal} onSubmit={onSubmit} />
    </LanguageContextProvider>,
  );
  fireEvent.press(screen.getByText(button));
  expect(onSubmit).toHaveBeenCalledTimes(times);
  expect(closeModal).toHaveBeenCalledTimes(1);
});

it('shows the day of birth, also where the system reckons with another time of that summer', () => {
  render(
    <LanguageContextProvider settings={{}}>
      <BirthdayPicker showModal birthday={new Date(1965, 6, 5)} closeModal={jest.fn()} onSubmit={jest.fn()} />
    </LanguageContextProvider>,
  );
  const { value } = screen.UNSAFE_getByType(DateTimePicker).props;
  const shownWith = (hours: number) => new Date(value.getTime() + hours * 3_600_000).getDate();
  expect([-2, -1, 0, 1, 2].map(shownWith)).toEqual([5, 5, 5, 5, 5]);
});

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

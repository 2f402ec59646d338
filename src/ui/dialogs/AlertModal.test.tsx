import { fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard } from 'react-native';
import { KeyboardController } from 'react-native-keyboard-controller';
import { LanguageContextProvider } from '@/texts/LanguageContext';
import { AlertModal } from './AlertModal';

const tapBeside = () => {
  const beside = screen.getByTestId('beside', { includeHiddenElements: true });
  fireEvent(beside, 'pressIn');
  fireEvent(beside, 'press');
};

test('the first tap beside it only puts the keyboard away, so that nothing typed is lost', () => {
  const close = jest.fn();
  const isVisible = jest.mocked(KeyboardController.isVisible).mockReturnValue(true);
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => isVisible.mockReturnValue(false));
  render(
    <LanguageContextProvider settings={{}}>
      <AlertModal showModal modalHandler={close} />
    </LanguageContextProvider>,
  );

  tapBeside();
  expect(dismiss).toHaveBeenCalled();
  expect(close).not.toHaveBeenCalled();

  tapBeside();
  expect(close).toHaveBeenCalledTimes(1);
});

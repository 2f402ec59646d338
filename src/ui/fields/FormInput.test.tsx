import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { LanguageContextProvider } from '@/texts/LanguageContext';
import { backEnd } from '../../../tests/backEnd';
import { FormInput } from './FormInput';

const draw = (props: Partial<React.ComponentProps<typeof FormInput>>) =>
  render(
    <LanguageContextProvider settings={{}}>
      <FormInput name="wohnort" placeholder="Feld" {...props} />
    </LanguageContextProvider>,
  );

it.each([
  ['email', ' anna @example.org ', 'anna@example.org'],
  ['emailRepeat', 'anna@example.org\n', 'anna@example.org'],
  ['email', '\u202aanna@\u200bexample\u00ad.org\u202c', 'anna@example.org'],
  ['password', 'ge heim', 'geheim'],
  ['wohnort', ' Bad Homburg ', ' Bad Homburg '],
])('hands on what was pasted into %s', (name, pasted, expected) => {
  const onChange = jest.fn();
  draw({ name, onChange });
  fireEvent.changeText(screen.getByLabelText('Feld'), pasted);
  expect(onChange).toHaveBeenCalledWith(expected);
});

it('lets no keyboard correct or learn a password that is shown', () => {
  draw({ secureTextEntry: true });
  fireEvent.press(screen.getByLabelText('Passwort anzeigen'));
  const { secureTextEntry: isHidden, autoCorrect } = screen.getByLabelText('Feld').props;
  expect([Boolean(isHidden), autoCorrect]).toEqual([false, false]);
});

it.each([
  ['Error', false],
  ['OK', true],
])('answered "%s", the note of a pending change goes: %s', async (answer, goes) => {
  backEnd.reset({ 'PUT /v2/profile/hide-confirmation/attachments.link': () => ({ body: { Boolean: true, Data: answer } }) });
  draw({ unverifiedFields: { field: 'attachments.link', hidden: false } });
  fireEvent.press(screen.getByText('Bestätigung abbrechen?'));
  await waitFor(() => expect(backEnd.asked).toHaveLength(1));
  await waitFor(() => expect(screen.queryByText('Bestätigung via Mail ausstehend') === null).toBe(goes));
});

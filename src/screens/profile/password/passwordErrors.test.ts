import { textCatalogue } from '@/texts/textCatalogue';
import { passwordErrors } from './passwordErrors';

const texts = textCatalogue({}).dictionary('GER');
const { validation, invalidInputs } = texts;

test.each([
  ['Alt-1', 'Neu-1234', 'Neu-1234', [validation.password, '', '']],
  ['Alt-1234', 'Neu-1234', 'Neu-1234', ['', '', '']],
  ['Alt-1234', 'Alt-1234', 'Alt-1234', ['', validation.matchPasswords, '']],
  ['Alt-1234', 'neu', 'neu', ['', invalidInputs.passwordChars, '']],
  ['Alt-1234', 'Neu-12345', 'Neu-1234', ['', '', validation.dontMatchPasswords]],
])('%s, then %s and %s', (currentPassword, newPassword, confirmedPassword, errors) =>
  expect(Object.values(passwordErrors({ currentPassword, newPassword, confirmedPassword }, texts))).toEqual(errors),
);

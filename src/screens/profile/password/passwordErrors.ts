import type { LanguageDictionary } from '@/texts/LanguageDictionary';
import { patterns, validateInput } from '@/ui/fields/patterns';

export interface PasswordFields {
  currentPassword: string;
  newPassword: string;
  confirmedPassword: string;
}

/** The mistake in each of the passwords, or ''. */
export function passwordErrors(
  { currentPassword, newPassword, confirmedPassword }: PasswordFields,
  { validation, invalidInputs }: Pick<LanguageDictionary, 'validation' | 'invalidInputs'>,
): PasswordFields {
  const rule = validateInput(newPassword, patterns.password) ? '' : invalidInputs.passwordChars;
  return {
    currentPassword: currentPassword.length < 6 ? validation.password : '',
    newPassword: newPassword === currentPassword ? validation.matchPasswords : rule,
    confirmedPassword: confirmedPassword === newPassword ? '' : validation.dontMatchPasswords,
  };
}

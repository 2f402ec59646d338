import { setStringAsync } from 'expo-clipboard';
import { useFormikContext } from 'formik';
import type { RefObject } from 'react';
import { Text, type TextInput } from 'react-native';
import { useLanguage } from '@/texts/LanguageContext';
import { Touchable } from '@/ui/press/Touchable';
import { generateStrongPassword } from './generateStrongPassword';
import type { SignUpValues } from './signUpData';
import { SignUpField } from './SignUpField';

export function PasswordField({ innerRef }: { innerRef: RefObject<TextInput | null> }) {
  const { signUp, signUpManual } = useLanguage();
  const { setFieldValue } = useFormikContext<SignUpValues>();

  const generate = () => {
    const password = generateStrongPassword();
    void setFieldValue('password', password);
    // Where the page may not write there, the eye still shows the password.
    setStringAsync(password).catch(() => {});
  };

  return (
    <>
      <SignUpField name="password" type="newPassword" placeholder={signUpManual.passwordPlaceholder} secureTextEntry autoCapitalize="none" innerRef={innerRef} />
      <Touchable hasText onPress={generate} className="-mt-2 mb-2 self-start px-3">
        <Text className="font-regular text-sm text-active">{signUp.generatePassword}</Text>
      </Touchable>
    </>
  );
}

import { setStringAsync } from 'expo-clipboard';
import { useFormikContext } from 'formik';
import { useState, type RefObject } from 'react';
import { Text, type TextInput } from 'react-native';
import { useLanguage } from '@/texts/LanguageContext';
import { Touchable } from '@/ui/press/Touchable';
import { generateStrongPassword } from './generateStrongPassword';
import type { SignUpValues } from './signUpData';
import { SignUpField } from './SignUpField';

export function PasswordField({ innerRef }: { innerRef: RefObject<TextInput | null> }) {
  const { signUp, signUpManual } = useLanguage();
  const { setFieldValue } = useFormikContext<SignUpValues>();

  const [generated, setGenerated] = useState('');

  const generate = () => {
    const password = generateStrongPassword();
    setGenerated(password);
    void setFieldValue('password', password);
    // Where the page may not write there, the password can be read.
    setStringAsync(password).catch(() => {});
  };

  return (
    <>
      <SignUpField key={generated} startsShown={generated !== ''} name="password" type="newPassword" placeholder={signUpManual.passwordPlaceholder} secureTextEntry autoCapitalize="none" innerRef={innerRef} />
      <Touchable hasText onPress={generate} className="-mt-2 mb-2 self-start px-3">
        <Text className="font-regular text-sm text-active">{signUp.generatePassword}</Text>
      </Touchable>
    </>
  );
}

import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Text, TextInput } from 'react-native';
import { theme } from '@/platform/config';
import { storage } from '@/platform/storage/storage';
import { updatePasswordRequest } from '@/state/auth/authActions';
import { useLanguage } from '@/texts/LanguageContext';
import { Input } from '@/ui/fields/Input';
import { patterns, validateInput } from '@/ui/fields/patterns';
import { Logo } from '@/ui/frame/Logo';
import { ScreenTitle } from '@/ui/frame/ScreenTitle';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { AccountFrame } from './AccountFrame';
import { IconUI } from './IconUI';
import { unlessBusy } from './unlessBusy';

/** Opened by the link of a mail, signed in or not. */
export function ChangePasswordScreen() {
  const { password: texts, btn, invalidInputs } = useLanguage();
  const { navigate } = useNavigation();
  const { token, email } = useRouteParams<'ChangePasswordScreen'>();
  const [password, setPassword] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  const isStrong = validateInput(password, patterns.password);

  const send = () => {
    setIsFocused(false); // shows what is wrong
    if (isStrong) unlessBusy(updatePasswordRequest(token, password, email));
  };
  const leave = () => (storage.getString('token') ? navigate('Posts') : navigate('SignIn', undefined, { pop: true, merge: true }));

  return (
    <AccountFrame>
      <Logo />
      <IconUI />
      <ScreenTitle className="mb-5 mt-2.5 text-center font-bold text-lg text-text">{texts.resetLabel}</ScreenTitle>
      <Text className="mb-3 text-center font-regular text-base text-text">{email}</Text>
      <TextInput className="hidden" readOnly value={email} autoComplete="username" />
      <Input
        security
        placeholder={texts.inputLabel}
        autoComplete="new-password"
        autoCapitalize="none"
        value={password}
        onChangeText={setPassword}
        onSubmitEditing={send}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        isFocused={isFocused}
        error={password && !isStrong ? invalidInputs.passwordChars : ''}
      />
      <ButtonBackground
        label={btn.updateBtn}
        buttonWidth="auto"
        containerStyle={{ minWidth: 200, marginTop: 20 }}
        disabled={!isStrong}
        onPress={send}
      />
      <ButtonBackground label={btn.cancelBtn} buttonWidth="auto" containerStyle={{ minWidth: 200 }} background={theme.BUTTON_SECONDARY} onPress={leave} />
    </AccountFrame>
  );
}

import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Text } from 'react-native';
import { theme } from '@/platform/config';
import { resetPasswordRequest } from '@/state/auth/authActions';
import { selectCommonState } from '@/state/common';
import { useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { Input } from '@/ui/fields/Input';
import { isAddress, withoutBlanks } from '@/ui/fields/patterns';
import { Logo } from '@/ui/frame/Logo';
import { ScreenTitle } from '@/ui/frame/ScreenTitle';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { AccountFrame } from './AccountFrame';
import { Conditions } from './Conditions';
import { IconUI } from './IconUI';
import { unlessBusy } from './unlessBusy';

export function ResetPassword() {
  const { resetPassword, resetPasswordScreen } = useLanguage();
  const { accept_agb_at_passwort_reset: acceptsTerms } = useAppSelector(selectCommonState);
  const { navigate } = useNavigation();
  const params = useRouteParams<'ResetPassword'>();
  const [email, setEmail] = useState(params?.email ?? '');
  const [isFocused, setIsFocused] = useState(false);
  const [isEdited, setIsEdited] = useState(false);
  const isCorrect = isAddress(email);
  const canBeSent = isEdited ? isCorrect : email !== '';

  const edit = (text: string) => {
    setEmail(withoutBlanks(text));
    setIsEdited(true);
  };
  const send = () => {
    setIsFocused(false); // shows what is wrong
    if (canBeSent) unlessBusy(resetPasswordRequest(email));
  };

  return (
    <AccountFrame>
      <Logo text />
      <IconUI />
      <ScreenTitle className="mb-5 text-center font-bold text-lg text-text">{resetPassword.enterEmail}</ScreenTitle>
      <Input
        placeholder={resetPassword.inputPlaceholder}
        keyboardType="email-address"
        autoComplete="email"
        autoCapitalize="none"
        value={email}
        onChangeText={edit}
        onSubmitEditing={send}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        isFocused={isFocused}
        error={isEdited && !isCorrect ? resetPasswordScreen.incorrectEmail : ''}
      />
      <Text className="my-3 text-center font-regular text-sm text-muted">{resetPassword.desc}</Text>
      {acceptsTerms && <Conditions type="resetPassword" />}
      <ButtonBackground label={resetPassword.sendBtn} disabled={!canBeSent} onPress={send} />
      <ButtonBackground label={resetPassword.cancelBtn} background={theme.BUTTON_SECONDARY} onPress={() => navigate('SignIn', undefined, { pop: true, merge: true })} />
    </AccountFrame>
  );
}

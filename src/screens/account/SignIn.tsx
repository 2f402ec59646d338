import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { config, theme } from '@/platform/config';
import { loadCredentials } from '@/platform/storage/credentials';
import { signInRequest } from '@/state/auth/authActions';
import { selectCommonState } from '@/state/common';
import { useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { FormInput } from '@/ui/fields/FormInput';
import { LanguageSwitch } from '@/ui/fields/LanguageSwitch';
import { isAddress } from '@/ui/fields/patterns';
import { Logo } from '@/ui/frame/Logo';
import { ScreenTitle } from '@/ui/frame/ScreenTitle';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { Button } from '@/ui/press/Button';
import { AccountFrame } from './AccountFrame';
import { BackToSignUp } from './BackToSignUp';
import { Conditions } from './Conditions';
import { ForgotPassword } from './ForgotPassword';
import { Hint } from './Hint';
import { unlessBusy } from './unlessBusy';

interface Form {
  email: string;
  password: string;
  /** Until something was typed or sent, an empty form counts as right. */
  isChecked: boolean;
  isSent: boolean;
  /** The password is the last member's, who may have signed out and handed the phone on: no letter of it is shown. */
  isRemembered?: boolean;
}

/** Filled with the last sign-in; an address that the route brings wins over the remembered one. */
function useSignInForm(givenEmail?: string) {
  const [form, setForm] = useState<Form>({ email: '', password: '', isChecked: false, isSent: false });
  const change = (changes: Partial<Form>) => setForm((current) => ({ ...current, isChecked: true, ...changes }));

  useEffect(() => {
    let isWanted = true;
    const fill = async () => {
      const { email = '', password = '' } = (await loadCredentials().catch(() => undefined)) ?? {};
      if (!isWanted) return;
      if (email && password) change({ email, password, isRemembered: true });
      if (givenEmail) change({ email: givenEmail });
    };
    void fill();
    return () => {
      isWanted = false;
    };
  }, [givenEmail]);
  return { form, change };
}

export function SignIn() {
  const { signIn } = useLanguage();
  const { log_in_description: description } = useAppSelector(selectCommonState);
  const { navigate } = useNavigation();
  const params = useRouteParams<'SignIn'>();
  const { form, change } = useSignInForm(params?.email);
  const emailError = isAddress(form.email) ? '' : signIn.loginValidation;
  const passwordError = form.password ? '' : 'Bitte Passwort eingeben';
  const isValid = !emailError && !passwordError;

  /** One letter alone may be the rest of it, or the beginning of another one. */
  const isRest = (text: string) => text.length > 1 || (text !== '' && form.password.includes(text));
  const submit = () => {
    change({ isSent: true });
    if (isValid) unlessBusy(signInRequest(form.email, form.password, params?.redirectTo));
  };

  return (
    <AccountFrame>
      {config.WITH_TRANSLATE_TOGGLE && (
        <View className="mb-5 w-full">
          <LanguageSwitch offlineMode />
        </View>
      )}
      <Logo text={config.SIGN_IN_TEXT_LOGO} />
      <ScreenTitle className="mb-5 text-center font-bold text-lg text-text">{signIn.title}</ScreenTitle>
      <Hint text={description} />
      <FormInput
        name="email"
        type="emailAddress"
        placeholder={signIn.loginPlaceholder}
        keyboardType="email-address"
        autoCapitalize="none"
        value={form.email}
        onChange={(email) => change({ email })}
        touched={form.isSent}
        error={emailError}
      />
      <FormInput
        name="password"
        type="password"
        placeholder={signIn.passwordPlaceholder}
        secureTextEntry
        autoCapitalize="none"
        value={form.password}
        onChange={(password) => change({ password, isRemembered: form.isRemembered && isRest(password) })}
        staysHidden={form.isRemembered}
        onSubmitEditing={submit}
        touched={form.isSent}
        error={passwordError}
      />
      <ForgotPassword title={signIn.forgotPassword} onPress={() => navigate('ResetPassword', { email: form.email })} />
      <Button
        variant="filled"
        label={signIn.loginBtn}
        onPress={submit}
        viewStyle={[{ paddingVertical: 16 }, form.isChecked && !isValid && { backgroundColor: theme.ICON_BORDER }]}
      />
      <BackToSignUp onPress={() => navigate('SignUp')} />
      <Conditions />
    </AccountFrame>
  );
}

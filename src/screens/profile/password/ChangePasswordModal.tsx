import { useState } from 'react';
import { TextInput, View } from 'react-native';
import { navigationService } from '@/navigation/navigationService';
import { theme } from '@/platform/config';
import { KeyboardScrollView } from '@/platform/fields/KeyboardScrollView';
import { answered } from '@/state/actions/watch';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { updateUserPasswordRequest } from '@/state/users/usersActions';
import { useLanguage } from '@/texts/LanguageContext';
import { Input } from '@/ui/fields/Input';
import { withoutBlanks } from '@/ui/fields/patterns';
import { BackButton } from '@/ui/frame/BackButton';
import { Layout } from '@/ui/frame/Layout';
import { Loader } from '@/ui/frame/Loader';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { useBusyPress } from '@/ui/press/useBusyPress';
import { passwordErrors, type PasswordFields } from './passwordErrors';

export function ChangePasswordModal() {
  const texts = useLanguage();
  const { changePassword, screenTitles, btn } = texts;
  const dispatch = useAppDispatch();
  const { userPasswordIsLoading, user } = useAppSelector(({ users }) => users);
  const [fields, setFields] = useState<PasswordFields>({ currentPassword: '', newPassword: '', confirmedPassword: '' });
  const [focused, setFocused] = useState<keyof PasswordFields>();
  const errors = passwordErrors(fields, texts);
  const isRight = Object.values(errors).every((error) => !error);

  const { press: save } = useBusyPress(() => {
    const { currentPassword, newPassword } = fields;
    return dispatch(answered(updateUserPasswordRequest({ currentPassword, newPassword })));
  });
  const field = (name: keyof PasswordFields, placeholder: string) => (
    <Input
      security
      placeholder={placeholder}
      autoCapitalize="none"
      autoComplete={name === 'currentPassword' ? 'current-password' : 'new-password'}
      value={fields[name]}
      onChangeText={(text) => setFields({ ...fields, [name]: withoutBlanks(text) })}
      isFocused={focused === name}
      onFocus={() => setFocused(name)}
      onBlur={() => setFocused(undefined)}
      error={fields[name] && errors[name]}
      onSubmitEditing={name === 'confirmedPassword' && isRight ? save : () => setFocused(undefined)}
    />
  );

  return (
    <Layout headerComponent={<BackButton title={screenTitles.changePasswordTitle} route="Profile" />}>
      <KeyboardScrollView contentContainerClassName="gap-4 p-4">
        <TextInput className="hidden" readOnly value={user?.email} autoComplete="username" />
        {field('currentPassword', changePassword.currentPasswordLabel)}
        {field('newPassword', changePassword.newPasswordLabel)}
        {field('confirmedPassword', changePassword.repeatPasswordLabel)}
        <View className="mt-2">
          <ButtonBackground label={changePassword.changePasswordLabel} disabled={!isRight} onPress={save} />
          <ButtonBackground label={btn.cancelBtn} background={theme.BUTTON_SECONDARY} onPress={() => navigationService.navigate('Profile')} />
        </View>
      </KeyboardScrollView>
      <Loader isLoading={userPasswordIsLoading} />
    </Layout>
  );
}

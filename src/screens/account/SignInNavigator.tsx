import { useState } from 'react';
import { TextInput, View } from 'react-native';
import { signInRequest } from '@/state/authActions';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { ButtonBackground } from '@/ui/ButtonBackground';
import { Logo } from '@/ui/Logo';
import { NativeStack } from '@/ui/NativeStack';

function SignIn() {
  const { signIn } = useLanguage();
  const dispatch = useAppDispatch();
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  return (
    <View className="flex-1 items-center justify-center bg-background p-5">
      <Logo />
      <TextInput className="mb-4 h-12 w-full border border-border px-4" placeholder={signIn.loginPlaceholder} value={email} onChangeText={setEmail} />
      <TextInput className="mb-4 h-12 w-full border border-border px-4" placeholder={signIn.passwordPlaceholder} value={password} onChangeText={setPassword} secureTextEntry />
      <ButtonBackground label={signIn.loginBtn} onPress={() => dispatch(signInRequest(email, password))} />
    </View>
  );
}

export const SignInNavigator = () => (
  <NativeStack.Navigator screenOptions={{ headerShown: false }}>
    <NativeStack.Screen name="SignIn" component={SignIn} />
  </NativeStack.Navigator>
);

import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { theme } from '@/platform/config';
import { selectCommonState, type ServerSettings } from '@/state/common';
import { useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import type { LanguageDictionary } from '@/texts/LanguageDictionary';
import { LanguageSwitch } from '@/ui/fields/LanguageSwitch';
import { Loader } from '@/ui/frame/Loader';
import { Logo } from '@/ui/frame/Logo';
import { ScreenTitle } from '@/ui/frame/ScreenTitle';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { AccountFrame } from './AccountFrame';
import { BackToSignIn } from './BackToSignIn';
import { Conditions } from './Conditions';

interface Choice {
  isOffered: boolean;
  withCode: boolean;
  isGuest: boolean;
  label: string;
  description?: string;
}

/** The ways to register that the association offers. A single one needs no explanation. */
function signUpChoices(settings: ServerSettings, texts: LanguageDictionary['signUpDefault']): Choice[] {
  const withCode = !settings.disable_code_registration;
  const withoutCode = !settings.disable_registration_without_code;
  const guests = !settings.disable_guest_function;
  const asMember = texts.withCodeWithDescr;
  const choices: Choice[] = [
    { isOffered: withCode, withCode: true, isGuest: false, ...(guests ? { label: asMember, description: texts.withCode } : { label: texts.withCode }) },
    {
      isOffered: withoutCode,
      withCode: false,
      isGuest: false,
      label: withCode && !guests ? texts.simpleRegister : asMember,
      description: withCode && guests ? texts.withoutCode : undefined,
    },
    { isOffered: guests, withCode: false, isGuest: true, label: texts.guest },
  ];
  return choices.filter(({ isOffered }) => isOffered);
}

function Choices() {
  const { signUpDefault } = useLanguage();
  const settings = useAppSelector(selectCommonState);
  const { navigate } = useNavigation();
  return (
    <>
      <ScreenTitle className="mb-5 text-center font-bold text-lg text-text">{signUpDefault.createAccount}</ScreenTitle>
      <View className="w-full border-b border-surface pb-2.5">
        {signUpChoices(settings, signUpDefault).map(({ withCode, isGuest, label, description }) => (
          <ButtonBackground
            key={`${withCode} ${isGuest}`}
            label={label}
            description={description}
            onPress={() => navigate('SignUpPage', { withCode, isGuest })}
          />
        ))}
      </View>
      <BackToSignIn onPress={() => navigate('SignIn', undefined, { pop: true, merge: true })} />
    </>
  );
}

export function SignUp() {
  const { loading } = useAppSelector(selectCommonState);
  const [isWaiting, setIsWaiting] = useState(loading);
  if (isWaiting && !loading) setIsWaiting(false); // settings that didn't come are asked for again and again
  return (
    <AccountFrame>
      <View className="mb-5 w-full">
        <LanguageSwitch offlineMode />
      </View>
      <Logo />
      {isWaiting ? (
        <View className="h-[300px] w-full">
          <Loader isLoading color={theme.ACTIVE_INPUT} />
        </View>
      ) : (
        <Choices />
      )}
      <Conditions type="info&email" />
    </AccountFrame>
  );
}

import { useNavigation } from '@react-navigation/native';
import { FormikProvider } from 'formik';
import { useRef } from 'react';
import { Platform, View, type TextInput } from 'react-native';
import { theme } from '@/platform/config';
import { selectCommonState, type ServerSettings } from '@/state/common';
import { useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { useSpokenNames } from '@/texts/spokenNames';
import { BirthdayField } from '@/ui/fields/BirthdayField';
import { CountryField } from '@/ui/fields/CountryField';
import { PhoneNumberInput } from '@/ui/fields/PhoneNumberInput';
import { Logo } from '@/ui/frame/Logo';
import { ScreenTitle } from '@/ui/frame/ScreenTitle';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { Button } from '@/ui/press/Button';
import { Touchable } from '@/ui/press/Touchable';
import { AccountFrame } from './AccountFrame';
import { BackArrowIcon } from './BackArrowIcon';
import { Conditions } from './Conditions';
import { Hint } from './Hint';
import { AccountExists } from './registration/AccountExists';
import { PasswordField } from './registration/PasswordField';
import { SignUpField } from './registration/SignUpField';
import { asksFor, isQuendalivar } from './registration/signUpFields';
import { TermsField } from './registration/TermsField';
import { useOfferedZorvel } from './registration/useOfferedZorvel';
import { useSignUpForm } from './registration/useSignUpForm';
import { ZorvelField } from './registration/ZorvelField';

function hintFor({ withCode, isGuest }: { withCode: boolean; isGuest: boolean }, settings: ServerSettings) {
  const own = withCode ? settings.sign_up_description_with_code : settings.sign_up_description_without_code;
  return (isGuest ? settings.sign_up_description_guests : own) || settings.sign_up_description;
}

export function SignUpScreen() {
  const way = useRouteParams<'SignUpPage'>();
  const { withCode, isGuest } = way;
  const { signUpManual: texts, profileProfession, profileDetails } = useLanguage();
  const spoken = useSpokenNames();
  const { goBack } = useNavigation();
  const settings = useAppSelector(selectCommonState);
  const offer = useOfferedZorvel(isGuest, !withCode && asksFor.zorvel);
  const password = useRef<TextInput>(null);

  /** Leaving the field is what makes a phone offer to keep the password. Browsers need no such help. */
  const leavePassword = () => {
    if (Platform.OS === 'web') return;
    password.current?.focus();
    password.current?.blur();
  };
  const { form, canBeSent, checkAccount, accountExists, closeNotice } = useSignUpForm({ ...way, offer, onSend: leavePassword });
  const { values, errors, touched } = form;

  return (
    <FormikProvider value={form}>
      <AccountFrame>
        <Touchable label={spoken('back')} onPress={goBack} className="-mt-4 self-start">
          <BackArrowIcon />
        </Touchable>
        <Logo />
        <ScreenTitle className="mb-5 text-center font-bold text-lg text-text">{texts.title}</ScreenTitle>
        <Hint text={hintFor(way, settings)} />

        {settings.show_member_id_title && <SignUpField name="memberId" placeholder={settings.member_id_title} autoCorrect={false} />}
        <SignUpField name="name" type="givenName" placeholder={texts.firstName} />
        <SignUpField name="lastname" type="familyName" placeholder={texts.lastName} />
        <SignUpField name="email" type="emailAddress" placeholder={texts.emailPlaceholder} keyboardType="email-address" autoCapitalize="none" onBlur={checkAccount} />
        <SignUpField name="emailRepeat" type="emailAddress" placeholder={texts.repeatEmailPlaceholder} keyboardType="email-address" autoCapitalize="none" />
        <PasswordField innerRef={password} />
        {isQuendalivar && (
          <BirthdayField
            value={values.birthday}
            onChange={(birthday) => void form.setFieldValue('birthday', birthday)}
            onOpen={() => void form.setFieldTouched('birthday')}
            touched={touched.birthday !== undefined}
            error={errors.birthday}
          />
        )}
        {withCode && <SignUpField name="invitationCode" placeholder={texts.loginCode} autoCapitalize="none" autoCorrect={false} />}
        {!withCode && asksFor.zorvel && <ZorvelField offer={offer} isGuest={isGuest} />}
        {asksFor.mobile && (
          <PhoneNumberInput
            name="mobilfunknummer"
            placeholder={texts.mobilePlaceholder}
            value={values.mobilfunknummer}
            onChange={(number) => void form.setFieldValue('mobilfunknummer', number)}
            onBlur={() => void form.setFieldTouched('mobilfunknummer')}
            error={errors.mobilfunknummer}
            touched={touched.mobilfunknummer}
          />
        )}
        {isQuendalivar && (
          <>
            <SignUpField name="beruf" placeholder={profileProfession.itemNameLabel} />
            <SignUpField name="street" placeholder={profileDetails.street} />
          </>
        )}
        {asksFor.home && (
          <View className="w-full flex-row flex-wrap gap-x-3">
            <View className="min-w-[150px] flex-1">
              <SignUpField name="postcode" type="postalCode" placeholder={texts.postcode} />
            </View>
            <View className="min-w-[150px] flex-1">
              <SignUpField name="wohnort" type="addressCity" placeholder={texts.place} />
            </View>
          </View>
        )}
        {asksFor.country && (
          <CountryField
            label={texts.country}
            value={values.country}
            onChange={(country) => void form.setFieldValue('country', country)}
            onOpen={() => void form.setFieldTouched('country')}
            error={errors.country}
          />
        )}
        {settings.registration_agb_checkbox && <TermsField />}

        <Button variant="filled" label={texts.title} onPress={form.submitForm} viewStyle={canBeSent ? undefined : { backgroundColor: theme.ICON_BORDER }} />
        <Conditions type="otherInfo" />
      </AccountFrame>
      <AccountExists email={values.email} isOpen={accountExists} close={closeNotice} />
    </FormikProvider>
  );
}

import { FormikProvider } from 'formik';
import { View } from 'react-native';
import type { UserProfile } from '@/api/UserProfile';
import { navigationService } from '@/navigation/navigationService';
import { config, theme } from '@/platform/config';
import { selectCommonState } from '@/state/common';
import { useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { BirthdayField } from '@/ui/fields/BirthdayField';
import { Checkbox } from '@/ui/fields/Checkbox';
import { CountryField } from '@/ui/fields/CountryField';
import { FormField } from '@/ui/fields/FormField';
import { LanguageSwitch } from '@/ui/fields/LanguageSwitch';
import { PhoneNumberInput } from '@/ui/fields/PhoneNumberInput';
import { RenderAttachments } from '@/ui/files/RenderAttachments';
import { UploadMedia } from '@/ui/files/UploadMedia';
import { Button } from '@/ui/press/Button';
import { storedDay, storeDay } from '@/ui/words/storedDay';
import { owner, useBasicDataForm } from './useBasicDataForm';
import { useNewValue } from './useNewValue';

const isEdition = (...names: string[]) => names.includes(config.APP_NAME);
const withStreet = config.WITH_ADRESS || isEdition('quendalivar', 'wuy');

export function EditProfile({ user }: { user: UserProfile }) {
  const { profileDetails: texts, profile, btn } = useLanguage();
  const settings = useAppSelector(selectCommonState);
  const form = useBasicDataForm(user);
  const newValue = useNewValue();
  const { values, setFieldValue, setFieldTouched } = form;

  const getUnverifiedValue = (name: string) => user.unverifiedFields?.find(({ field }) => field === name);
  const waiting = (name: string) => {
    const entry = getUnverifiedValue(name);
    return { unverifiedFields: entry && { newValue: newValue(entry) } };
  };
  const text = (name: string, placeholder: string) => ({ name, placeholder, unverifiedFields: getUnverifiedValue(name) });
  const tick = (name: 'showBirthday' | 'unsubscribe_magazine') => (
    <View className="mb-3 w-full">
      <Checkbox label={texts[name]} isChecked={values[name]} setIsChecked={() => setFieldValue(name, !values[name])} />
    </View>
  );

  return (
    <FormikProvider value={form}>
      <View className="w-full">
        {!isEdition('marovintel') && <FormField {...text('title', texts.title)} />}
        <FormField {...text('name', texts.firstName)} type="givenName" />
        <FormField {...text('lastname', texts.lastName)} type="familyName" />
        <FormField {...text('email', texts.email)} type="emailAddress" keyboardType="email-address" autoCapitalize="none" />
        {(settings.show_phone || (isEdition('gomvilte') && config.SHOW_MOBILE)) && (
          <PhoneNumberInput
            label={texts.mobileNumberLabel}
            placeholder={texts.mobileNumberLabel}
            value={values.mobilfunknummer}
            onChange={(number) => void setFieldValue('mobilfunknummer', number)}
          />
        )}
        <BirthdayField
          value={storedDay(values.birthday)}
          onChange={(birthday) => void setFieldValue('birthday', storeDay(birthday))}
          onOpen={() => void setFieldTouched('birthday')}
          touched
          {...waiting('birthday')}
        />
        {!isEdition('qesvilotrump') && tick('showBirthday')}
        {withStreet && <FormField {...text('street', texts.street)} />}
        <FormField {...text('postcode', texts.postcode)} type="postalCode" />
        <FormField {...text('wohnort', texts.wohnort)} type="addressCity" />
        <CountryField
          label={texts.country}
          value={values.country}
          onChange={(country) => void setFieldValue('country', country)}
          onOpen={() => void setFieldTouched('country')}
          {...waiting('country')}
        />
        {settings.show_unsubscribe_magazine && tick('unsubscribe_magazine')}
        {config.WITH_PARTNER && <FormField {...text('partner', texts.partner)} />}
        {config.WITH_MENTOR && <FormField {...text('leibbursch', texts.leibbursch)} />}
        {config.WITH_MENTOR && <FormField {...text('leibfuechse', texts.leibfuechse)} />}
        {settings.allow_bio && <FormField {...text('bio', texts.bio)} multiline />}
        {settings.allow_link && <FormField {...text('attachments.link', texts.link)} keyboardType="url" autoCapitalize="none" />}
        {settings.allow_attachments && <UploadMedia owner={owner} text={texts.addDocuments} textStyle={{ color: theme.TOUCHABLE_PRIMARY }} />}
        <RenderAttachments owner={owner} />
        <View className="mb-6 w-full">
          <LanguageSwitch />
        </View>
        <Button variant="filled" label={profile.changePasswordLabel} onPress={() => navigationService.navigate('Profile', { screen: 'UpdatePassword' })} />
        <Button variant="filled" label={btn.saveBtn} onPress={form.submitForm} viewStyle={form.isValid ? undefined : { backgroundColor: theme.ICON_BORDER }} />
      </View>
    </FormikProvider>
  );
}

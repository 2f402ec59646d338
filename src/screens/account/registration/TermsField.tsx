import { useFormikContext } from 'formik';
import { View } from 'react-native';
import { Conditions } from '@/screens/account/Conditions';
import { useLanguage } from '@/texts/LanguageContext';
import { Checkbox } from '@/ui/fields/Checkbox';
import { ErrorLabel } from '@/ui/fields/ErrorLabel';
import type { SignUpValues } from './signUpData';

export function TermsField() {
  const { signUpDefault: { descr01, descr1, descr2 }, global } = useLanguage();
  const { values: { privacyPolicy }, errors, touched, setFieldValue, setFieldTouched } = useFormikContext<SignUpValues>();

  const toggle = () => {
    void setFieldTouched('privacyPolicy', true, false);
    void setFieldValue('privacyPolicy', !privacyPolicy);
  };

  return (
    <>
      <View className="w-full flex-row items-center gap-1">
        <Checkbox spokenName={`${descr01} ${global.AGB} ${descr1} ${global.DSE} ${descr2}`} isChecked={privacyPolicy} setIsChecked={toggle} />
        <Conditions type="signUp" />
      </View>
      <ErrorLabel>{touched.privacyPolicy && errors.privacyPolicy}</ErrorLabel>
    </>
  );
}

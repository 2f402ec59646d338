import { Text, View } from 'react-native';
import { config } from '@/platform/config';
import { selectCommonState } from '@/state/common';
import { useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { TextLink } from '@/ui/press/TextLink';

const subject = encodeURIComponent(`Supportanfrage zur App ${config.APP_FULL_NAME}`);

function Terms({ ticked = false }: { ticked?: boolean }) {
  const { signUpDefault, global } = useLanguage();
  const { tou_link, dpd_link } = useAppSelector(selectCommonState);
  return (
    <>
      {ticked ? signUpDefault.descr01 : signUpDefault.descr0} <TextLink address={tou_link}>{global.AGB}</TextLink> {signUpDefault.descr1}{'  '}
      <TextLink address={dpd_link}>{global.DSE}</TextLink> {signUpDefault.descr2}{' '}
    </>
  );
}

function Support() {
  const { signIn } = useLanguage();
  const { support_email, support_phone } = useAppSelector(selectCommonState);
  return (
    <>
      {signIn.description0} <TextLink address={support_email && `mailto:${support_email}?subject=${subject}`}>{support_email}</TextLink>
      {'  '}
      {signIn.description1} <TextLink address={support_phone && `tel:${support_phone.replaceAll(' ', '')}`}>{support_phone}</TextLink>{' '}
      {signIn.description2}{' '}
    </>
  );
}

function Imprint() {
  const { global } = useLanguage();
  const { impressum } = useAppSelector(selectCommonState);
  return (
    <>
      | <TextLink address={impressum}>{global.impressum}</TextLink>
    </>
  );
}

function TermsOfReset() {
  const { global } = useLanguage();
  const { tou_link, dpd_link } = useAppSelector(selectCommonState);
  return (
    <>
      {global.withCheckbox} <TextLink address={tou_link}>{global.tou}</TextLink> / <TextLink address={dpd_link}>{global.dse}</TextLink>.
    </>
  );
}

/** The small print of the signed-out screens. */
export function Conditions({ type }: { type?: 'signUp' | 'resetPassword' | 'otherInfo' | 'info&email' }) {
  const { registration_agb_checkbox: hasTickBox } = useAppSelector(selectCommonState);
  if (type === 'signUp') {
    return (
      <View className="shrink items-start">
        <Text className="web:whitespace-normal font-regular text-[0.8125rem] leading-5 text-muted">
          <Terms ticked={hasTickBox} />
        </Text>
      </View>
    );
  }
  return (
    <View className="mb-[25px] w-full flex-row justify-center px-5">
      <Text className="web:whitespace-normal shrink text-center font-regular text-xs text-muted">
        {type === 'resetPassword' && <TermsOfReset />}
        {(type === 'info&email' || (type === 'otherInfo' && !hasTickBox)) && <Terms />}
        {(type === 'info&email' || type === 'otherInfo') && (
          <>
            <Support />
            <Imprint />
          </>
        )}
      </Text>
    </View>
  );
}

import { ScrollView, View } from 'react-native';
import { config } from '@/platform/config';
import { selectCommonState } from '@/state/common';
import { useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { HeaderBar } from '@/ui/frame/HeaderBar';
import { Layout } from '@/ui/frame/Layout';
import { Logo } from '@/ui/frame/Logo';
import { TextLink } from '@/ui/press/TextLink';
import { HtmlPost } from '@/ui/words/HtmlPost';
import { UITextView } from '@/ui/words/UITextView';
import { DeleteAccount } from './info/DeleteAccount';
import { InfoLink } from './info/InfoLink';
import { InfoSection } from './info/InfoSection';
import { VersionInfo } from './info/VersionInfo';

const { SIGNUP_LOGO_NO_TEXT, WEB_APP_LINK } = config;

export function AppInfoScreen() {
  const { screenTitles, appInfo, appInfoScreen: texts } = useLanguage();
  const { info_section_data, tou_link, dpd_link } = useAppSelector(selectCommonState);
  // The blanks at its ends aren't part of the link.
  const terms = texts.terms.trim();
  const [before, after] = texts.terms.split(terms);

  return (
    <Layout headerComponent={<HeaderBar title={screenTitles.appInfoTitle} />}>
      <ScrollView contentContainerClassName="py-5" keyboardShouldPersistTaps="handled">
        <View className="items-center">
          <Logo text={!SIGNUP_LOGO_NO_TEXT} />
        </View>
        <InfoSection title={appInfo.webLabel}>
          <InfoLink link={WEB_APP_LINK} title={WEB_APP_LINK} />
        </InfoSection>
        <VersionInfo />
        <InfoSection title={appInfo.contactsLabel}>
          <HtmlPost html={info_section_data} fontSize={16} />
        </InfoSection>
        <InfoSection title={texts.privacy}>
          <UITextView selectable className="font-regular text-base text-text">
            {texts.find}
            {before}
            <TextLink address={tou_link}>{terms}</TextLink>
            {`${after}${texts.and}`.replace(/ +/, ' ')}
            <TextLink address={dpd_link}>{texts.privacy}</TextLink>.
          </UITextView>
        </InfoSection>
        <DeleteAccount />
      </ScrollView>
    </Layout>
  );
}

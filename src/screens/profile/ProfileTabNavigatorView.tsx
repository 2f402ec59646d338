import { useFocusEffect } from '@react-navigation/native';
import { readOwnRecord } from '@/state/session/ownRecord';
import { useLanguage } from '@/texts/LanguageContext';
import { Afterwards } from '@/ui/frame/Afterwards';
import { HeaderBar } from '@/ui/frame/HeaderBar';
import { Layout } from '@/ui/frame/Layout';
import { TopTabs } from '@/ui/frame/TopTabs';
import { profileTabs } from './profileTabs';

export function ProfileTabNavigatorView() {
  const { drawer } = useLanguage();
  useFocusEffect(readOwnRecord);
  return (
    <Layout headerComponent={<HeaderBar title={drawer.profile} />}>
      <Afterwards><TopTabs tabs={profileTabs} /></Afterwards>
    </Layout>
  );
}

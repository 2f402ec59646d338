import { useOwnRecord } from '@/state/users/useOwnRecord';
import { useLanguage } from '@/texts/LanguageContext';
import { Afterwards } from '@/ui/frame/Afterwards';
import { HeaderBar } from '@/ui/frame/HeaderBar';
import { Layout } from '@/ui/frame/Layout';
import { TopTabs } from '@/ui/frame/TopTabs';
import { profileTabs } from './profileTabs';

export function ProfileTabNavigatorView() {
  const { drawer } = useLanguage();
  useOwnRecord();
  return (
    <Layout headerComponent={<HeaderBar title={drawer.profile} />}>
      <Afterwards><TopTabs tabs={profileTabs} /></Afterwards>
    </Layout>
  );
}

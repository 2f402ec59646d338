import { useLanguage } from '@/texts/LanguageContext';
import { HeaderBar } from '@/ui/frame/HeaderBar';
import { Layout } from '@/ui/frame/Layout';
import { TopTabs } from '@/ui/frame/TopTabs';
import { profileTabs } from './profileTabs';

export function ProfileTabNavigatorView() {
  const { drawer } = useLanguage();
  return (
    <Layout headerComponent={<HeaderBar title={drawer.profile} />}>
      <TopTabs tabs={profileTabs} />
    </Layout>
  );
}

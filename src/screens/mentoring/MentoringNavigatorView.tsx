import { useFocusEffect } from '@react-navigation/native';
import { getMentoringData } from '@/state/mentoring/mentoring';
import { store } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { HeaderBar } from '@/ui/frame/HeaderBar';
import { Layout } from '@/ui/frame/Layout';
import { TopTabs } from '@/ui/frame/TopTabs';
import { mentoringTabs } from './mentoringTabs';

const load = () => void store.dispatch(getMentoringData());

export function MentoringNavigatorView() {
  const { drawer } = useLanguage();
  useFocusEffect(load);
  return (
    <Layout headerComponent={<HeaderBar title={drawer.mentoring} />}>
      <TopTabs tabs={mentoringTabs} />
    </Layout>
  );
}

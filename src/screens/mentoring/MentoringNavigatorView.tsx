import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { getMentoringData } from '@/state/mentoring/mentoring';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { HeaderBar } from '@/ui/frame/HeaderBar';
import { Layout } from '@/ui/frame/Layout';
import { TopTabs } from '@/ui/frame/TopTabs';
import { mentoringTabs } from './mentoringTabs';

export function MentoringNavigatorView() {
  const { drawer } = useLanguage();
  const dispatch = useAppDispatch();
  const isOpen = useIsFocused();
  useEffect(() => {
    if (isOpen) void dispatch(getMentoringData());
  }, [dispatch, isOpen]);
  return (
    <Layout headerComponent={<HeaderBar title={drawer.mentoring} />}>
      <TopTabs tabs={mentoringTabs} />
    </Layout>
  );
}

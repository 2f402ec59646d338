import { useEffect } from 'react';
import { MemberPage } from '@/screens/member/DetailsStackNavigator';
import { HeaderBar } from '@/ui/frame/HeaderBar';
import { Layout } from '@/ui/frame/Layout';
import { TopTabs } from '@/ui/frame/TopTabs';
import { searchTabs } from './searchTabs';

export function SearchScreen() {
  useEffect(() => void MemberPage.prepare(), []);
  return (
    <Layout headerComponent={<HeaderBar searchBar />}>
      <TopTabs tabs={searchTabs} buildsAhead />
    </Layout>
  );
}

import { HeaderBar } from '@/ui/frame/HeaderBar';
import { Layout } from '@/ui/frame/Layout';
import { TopTabs } from '@/ui/frame/TopTabs';
import { searchTabs } from './searchTabs';

/** Finds members by whatever is known of them. */
export const SearchScreen = () => (
  <Layout headerComponent={<HeaderBar searchBar />}>
    <TopTabs tabs={searchTabs} buildsAhead />
  </Layout>
);

/*
 * Puts a titled header above the tabs, whose titles and screens come from gardenTabs.
 */
import { HeaderBar } from '@/ui/frame/HeaderBar';
import { Layout } from '@/ui/frame/Layout';
import { TopTabs } from '@/ui/frame/TopTabs';
import { gardenTabs } from './gardenTabs';

export const GardenScreen = () => (
  <Layout headerComponent={<HeaderBar title="Garten" />}>
    <TopTabs tabs={gardenTabs} />
  </Layout>
);

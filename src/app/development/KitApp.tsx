import { DrawerNavigator } from '@/app/DrawerNavigator';
import type { DrawerRoutes } from '@/app/drawerRoutes';
import type { DrawerRow } from '@/app/drawerRows';
import { Navigation } from '@/app/Navigation';
import { store } from '@/state/store';
import { getOwnerProfileSuccess } from '@/state/users/usersActions';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import { gardenTabs } from './garden/gardenTabs';
import { TreesStackNavigator } from './garden/TreesStackNavigator';
import { KitPage } from './KitPage';

const routes: DrawerRoutes = {
  Kit: { screen: KitPage },
  Trees: { screen: TreesStackNavigator },
  Garden: { title: () => 'Garten', screen: lazyScreen(async () => (await import('./garden/GardenScreen')).GardenScreen), screens: gardenTabs },
};

const rows: DrawerRow[] = [
  { label: 'news', leadsTo: ['Kit'], icon: 'newsIcon' },
  { label: 'documents', leadsTo: ['Trees'], icon: 'documentsIcon' },
  { label: 'map', leadsTo: ['Garden'], icon: 'mapIcon' },
];

store.dispatch(getOwnerProfileSuccess({ _id: 'anna', name: 'Anna', lastname: 'Müller' }));

export const KitApp = () => (
  <Navigation>
    <DrawerNavigator routes={routes} rows={rows} />
  </Navigation>
);

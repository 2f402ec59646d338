import { DrawerNavigator } from '@/app/DrawerNavigator';
import type { DrawerRoutes } from '@/app/drawerRoutes';
import type { DrawerRow } from '@/app/drawerRows';
import { Navigation } from '@/app/Navigation';
import { store } from '@/state/store';
import { getOwnerProfileSuccess } from '@/state/users/usersActions';
import { KitPage } from './KitPage';
import { TreesStackNavigator } from './trees/TreesStackNavigator';

const routes: DrawerRoutes = {
  Kit: { screen: KitPage },
  Trees: { screen: TreesStackNavigator },
};

const rows: DrawerRow[] = [
  { label: 'news', leadsTo: ['Kit'], icon: 'newsIcon' },
  { label: 'documents', leadsTo: ['Trees'], icon: 'newsIcon' },
];

store.dispatch(getOwnerProfileSuccess({ _id: 'anna', name: 'Anna', lastname: 'Müller' }));

/** The kit stands in the app's own frame. */
export const KitApp = () => (
  <Navigation>
    <DrawerNavigator routes={routes} rows={rows} />
  </Navigation>
);

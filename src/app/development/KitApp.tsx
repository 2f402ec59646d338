/*
 * Starts the app's real navigation and drawer with example screens in place of the usual ones.
 */
import { DrawerNavigator } from '@/app/DrawerNavigator';
import type { DrawerRoutes } from '@/app/drawerRoutes';
import type { DrawerMenuItem } from '@/app/drawerRows';
import { Navigation } from '@/app/Navigation';
import { store } from '@/state/store';
import { getOwnerProfileSuccess } from '@/state/users/usersActions';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import { gardenTabs } from './garden/gardenTabs';
import { TreesStackNavigator } from './garden/TreesStackNavigator';
import { KitPage } from './KitPage';

/**
 * Shows three kinds of entry: a plain page, a stack, and a lazy screen whose inner tabs are also
 * listed under screens.
 */
const routes: DrawerRoutes = {
  Kit: { screen: KitPage },
  Trees: { screen: TreesStackNavigator },
  Garden: { title: () => 'Garten', screen: lazyScreen(async () => (await import('./garden/GardenScreen')).GardenScreen), screens: gardenTabs },
};

/**
 * What leadsTo names has to be a key of routes above.
 */
const rows: DrawerMenuItem[] = [
  { label: 'news', leadsTo: ['Kit'], iconName: 'newsIcon' },
  { label: 'documents', leadsTo: ['Trees'], iconName: 'documentsIcon' },
  { label: 'map', leadsTo: ['Garden'], iconName: 'mapIcon' },
];

// Runs when the module loads, before the first render, so the screens find a profile without a
// sign-in.
store.dispatch(getOwnerProfileSuccess({ _id: 'anna', name: 'Anna', lastname: 'Müller' }));

export const KitApp = () => (
  <Navigation>
    <DrawerNavigator routes={routes} rows={rows} />
  </Navigation>
);

import { CommonActions, createNavigationContainerRef, DrawerActions } from '@react-navigation/native';
import type { Destination, Routes } from './Routes';

/** The one navigation container, for code that has no screen around it. */
export const navigationRef = createNavigationContainerRef<Routes>();

/** Before the container stands, and for a route that it doesn't know, nothing happens. */
export const navigationService = {
  navigate: (...[name, params]: Destination) => {
    if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(name, params));
  },
  closeDrawer: () => {
    if (navigationRef.isReady()) navigationRef.dispatch(DrawerActions.closeDrawer());
  },
  toggleDrawer: () => {
    if (navigationRef.isReady()) navigationRef.dispatch(DrawerActions.toggleDrawer());
  },
  navigateToServerIsDown: () => {
    if (!navigationRef.isReady() || navigationRef.getCurrentRoute()?.name === 'ServerIsDown') return;
    navigationRef.dispatch(CommonActions.navigate('ServerIsDown')); // the feed stays where it was read
  },
};

/** For the link or push that launched the app. */
export const navigationIsReady = () =>
  new Promise<void>((resolve) => {
    if (navigationRef.isReady()) return resolve();
    const stop = navigationRef.addListener('ready', () => {
      stop();
      resolve();
    });
  });

import { createNavigationContainerRef, DrawerActions } from '@react-navigation/native';

type Parameters = Record<string, unknown>;

/** The one navigation container, for code that has no screen around it. */
export const navigationRef = createNavigationContainerRef<Record<string, Parameters | undefined>>();

export const navigationService = {
  navigate: (route: string, parameters?: Parameters) => {
    if (navigationRef.isReady()) navigationRef.navigate(route, parameters);
  },
  closeDrawer: () => {
    if (navigationRef.isReady()) navigationRef.dispatch(DrawerActions.closeDrawer());
  },
  navigateToServerIsDown: () => {
    if (navigationRef.isReady()) navigationRef.reset({ index: 0, routes: [{ name: 'ServerIsDown' }] });
  },
};

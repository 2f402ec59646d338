import { createDrawerNavigator } from '@react-navigation/drawer';

export { useDrawerStatus, type DrawerContentComponentProps } from '@react-navigation/drawer';

/** The panel that slides in over the screens. */
export const DrawerEl = createDrawerNavigator();

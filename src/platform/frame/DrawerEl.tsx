import { createDrawerNavigator } from '@react-navigation/drawer';

export { useDrawerStatus, type DrawerContentComponentProps } from '@react-navigation/drawer';

export const DrawerEl = createDrawerNavigator();

import { createDrawerNavigator } from '@react-navigation/drawer';
import { Suspense } from 'react';
import type { Routes } from '@/navigation/Routes';
import { useAppSelector } from '@/state/store';
import { selectIsGuest } from '@/state/users/users';
import { useSpokenNames } from '@/texts/spokenNames';
import { UnmountOnBlur } from '@/ui/frame/UnmountOnBlur';
import { Drawer } from './Drawer';
import { drawerRoutes } from './drawerRoutes';

const DrawerEl = createDrawerNavigator<Routes>();

/** Everything that a signed-in member reaches. A guest's drawer lacks what is for members, so nothing can lead there. */
export function DrawerNavigator() {
  const isGuest = useAppSelector(selectIsGuest);
  const spoken = useSpokenNames();
  const routes = drawerRoutes.filter(({ membersOnly }) => !(isGuest && membersOnly));
  return (
    <DrawerEl.Navigator
      initialRouteName="Posts"
      screenOptions={{ headerShown: false, drawerType: 'front', overlayAccessibilityLabel: spoken('close') }}
      drawerContent={(props) => <Drawer {...props} />}
    >
      {routes.map(({ name, screen, fresh, atOnce }) => (
        <DrawerEl.Screen
          key={name}
          name={name}
          component={screen}
          options={{ lazy: !atOnce }}
          layout={({ children }) => <Suspense>{fresh ? <UnmountOnBlur>{children}</UnmountOnBlur> : children}</Suspense>}
        />
      ))}
    </DrawerEl.Navigator>
  );
}

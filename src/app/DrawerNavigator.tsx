import type { NavigationState, PartialState } from '@react-navigation/native';
import { startTransition, useEffect, useState } from 'react';
import { whenCalm } from '@/platform/device/whenCalm';
import { growFields } from '@/platform/fields/growingFields';
import { DrawerEl } from '@/platform/frame/DrawerEl';
import { useAppSelector } from '@/state/store';
import { selectIsGuest } from '@/state/users/users';
import { useSpokenNames } from '@/texts/spokenNames';
import { ErrorBoundary } from '@/ui/frame/ErrorBoundary';
import { failure } from '@/ui/frame/failure';
import { ListedScreen } from '@/ui/frame/ListedScreen';
import { AppScreens } from '@/ui/frame/useCanOpen';
import { prepareLinks } from '@/ui/words/textPieces';
import { Drawer } from './Drawer';
import { drawerRoutes, type DrawerRoute, type DrawerRoutes } from './drawerRoutes';
import { drawerRows, type DrawerMenuItem } from './drawerRows';

interface Props {
  routes?: DrawerRoutes;
  rows?: DrawerMenuItem[];
}

/** True a moment after the first posts, which nothing may slow down. */
function useCalm() {
  const hasPosts = useAppSelector(({ news }) => news.news.news.length > 0);
  const [isCalm, setIsCalm] = useState(false);
  useEffect(() => {
    if (!hasPosts) return;
    return whenCalm(() => {
      startTransition(() => setIsCalm(true));
      prepareLinks();
    }, 2000);
  }, [hasPosts]);
  return isCalm;
}

/** Whether a swipe from the edge of an iPhone leads back within a stack, not to the menu. */
function leadsBack(state?: NavigationState | PartialState<NavigationState>): boolean {
  if (!state) return false;
  const { type, routes, index = routes.length - 1 } = state;
  return (type === 'stack' && index > 0) || leadsBack(routes[index]?.state);
}

/** All screens of a signed-in member. Guests have fewer, so that nothing can lead them there. */
export function DrawerNavigator({ routes = drawerRoutes, rows = drawerRows }: Props) {
  const isGuest = useAppSelector(selectIsGuest);
  const spoken = useSpokenNames();
  const isCalm = useCalm();
  useEffect(growFields, []);
  const shown = Object.entries<DrawerRoute>(routes).filter(([, { membersOnly }]) => !(isGuest && membersOnly));
  const offer = { all: routes, own: Object.fromEntries(shown) };
  return (
    <AppScreens value={offer}>
      <DrawerEl.Navigator
        screenOptions={{ headerShown: false, drawerType: 'front', overlayAccessibilityLabel: spoken('close') }}
        drawerContent={(props) => <ErrorBoundary fallback={failure} subject={props.state}><Drawer {...props} rows={rows} /></ErrorBoundary>}
      >
        {shown.map(([name, entry]) => (
          <DrawerEl.Screen
            key={name}
            name={name}
            component={entry.screen}
            options={({ navigation, route: { key } }) => {
              const { routes: open } = navigation.getState() as NavigationState;
              return { lazy: !(entry.atOnce && isCalm), swipeEnabled: !leadsBack(open.find((route) => route.key === key)?.state) };
            }}
            layout={({ children }) => <ListedScreen entry={entry}>{children}</ListedScreen>}
          />
        ))}
      </DrawerEl.Navigator>
    </AppScreens>
  );
}

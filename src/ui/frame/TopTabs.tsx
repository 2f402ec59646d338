import { CommonActions, createNavigatorFactory, StackActions, TabRouter, useNavigationBuilder, type NavigationState } from '@react-navigation/native';
import { createContext, startTransition, use, useEffect, useState, type ReactElement, type ReactNode } from 'react';
import { View } from 'react-native';
import { shallowEqual } from 'react-redux';
import type { InnerName, InnerTable, RouteName, Routes } from '@/navigation/Routes';
import { TabPager } from '@/platform/frame/TabPager';
import { useAppSelector } from '@/state/store';
import { ListedScreen, OnceThere, UnderHeader } from './ListedScreen';
import { TabBar, type TabEntry } from './TabBar';

type Tabs = Readonly<Record<string, TabEntry>>;

/** The tabs of a route, or of the screen of this name inside it: `const tabs = {…} satisfies TabsOf<'Suche'>`. */
export type TabsOf<Name extends RouteName, Screen extends InnerName<Routes[Name]> = never> = InnerTable<Name, Screen, TabEntry>;

const SwipeLock = createContext<(isLocked: boolean) => void>(() => {});

/** For a screen inside a tab: while this is true, no swipe leads to another tab. */
export function useSwipeLock(isLocked: boolean) {
  const lock = use(SwipeLock);
  useEffect(() => {
    lock(isLocked);
    return () => lock(false);
  }, [lock, isLocked]);
}

interface Look {
  /** Those beside the open one are built once it is there, so that a swipe finds them ready. */
  buildsAhead?: boolean;
}

function TabView({ tabs, buildsAhead = false, children }: Look & { tabs: Tabs; children: ReactNode }) {
  const { state, navigation, descriptors, render } = useNavigationBuilder(TabRouter, { children });
  const { index, routes } = state;
  const [isLocked, setIsLocked] = useState(false);
  const [visited, setVisited] = useState<readonly string[]>([]);
  const open = routes[index]?.key ?? '';
  if (!visited.includes(open)) setVisited([...visited, open]);
  const beside = [routes[index - 1], routes[index + 1]].flatMap((route) => (route && !visited.includes(route.key) ? route.key : []));
  const buildBeside = () => {
    if (buildsAhead && beside.length > 0) startTransition(() => setVisited([...visited, ...beside]));
  };

  // These functions ask for the open tab only when they are called. So they never change, and another tab draws two labels anew, not all.
  const jumpTo = (place: number) => {
    const now = navigation.getState();
    navigation.dispatch({ ...CommonActions.navigate(now.routes[place]?.name ?? ''), target: now.key });
  };
  const closeInnerScreens = (place: number) => {
    const inner = navigation.getState().routes[place]?.state as NavigationState | undefined;
    if (inner?.type === 'stack' && inner.index > 0) navigation.dispatch({ ...StackActions.popToTop(), target: inner.key });
  };
  const press = (place: number) => {
    closeInnerScreens(place);
    jumpTo(place);
  };
  const swipe = (place: number) => {
    closeInnerScreens(navigation.getState().index);
    jumpTo(place);
  };

  return render(
    <View className="flex-1">
      <TabBar tabs={routes.flatMap(({ name }) => tabs[name] ?? [])} index={index} onPress={press} onStep={jumpTo} />
      <SwipeLock value={setIsLocked}>
        <OnceThere value={buildBeside}>
          <TabPager index={index} canSwipe={!isLocked} onSwipe={swipe}>
            {routes.map((route) => (
              <View key={route.key} role="tabpanel" className="flex-1">
                {visited.includes(route.key) && descriptors[route.key]?.render()}
              </View>
            ))}
          </TabPager>
        </OnceThere>
      </SwipeLock>
    </View>,
  );
}

const { Navigator, Screen } = createNavigatorFactory(TabView)();

/**
 * Screens and stacks side by side, under one header. Each is built when it is first shown, and stays as it was left. A tap on its label or
 * a swipe leads its stack back to the first screen.
 */
export function TopTabs({ tabs, ...look }: Look & { tabs: Tabs }) {
  const offered = useAppSelector((state) => Object.values(tabs).map((tab) => tab.offered?.(state) ?? true), shallowEqual);
  return (
    <UnderHeader value>
      <Navigator tabs={tabs} {...look}>
        {Object.entries(tabs).filter((_tab, place) => offered[place]).map(([name, entry]) => (
          <Screen key={name} name={name} component={entry.screen} layout={({ children }: { children: ReactElement }) => <ListedScreen entry={entry}>{children}</ListedScreen>} />
        ))}
      </Navigator>
    </UnderHeader>
  );
}

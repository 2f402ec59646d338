import type { DrawerNavigationEventMap, DrawerNavigationOptions, DrawerNavigatorProps } from '@react-navigation/drawer';
import {
  createNavigatorFactory, DrawerRouter, useNavigationBuilder, type DrawerActionHelpers, type DrawerNavigationState, type DrawerRouterOptions, type ParamListBase,
} from '@react-navigation/native';
import { clsx } from 'clsx';
import { createContext, use, useDeferredValue, useEffect, useState } from 'react';
import { View } from 'react-native';
import { oncePainted } from '@/platform/device/painted';
import { ScreenLayer } from './ScreenLayer';

export type { DrawerContentComponentProps } from '@react-navigation/drawer';

const Status = createContext<'open' | 'closed'>('closed');
export const useDrawerStatus = () => use(Status);

/** A panel that slides in over the open screen. The other screens stay as they were left, out of reach. */
function DrawerView({ children, screenOptions, drawerContent }: DrawerNavigatorProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    DrawerNavigationState<ParamListBase>, DrawerRouterOptions, DrawerActionHelpers<ParamListBase>, DrawerNavigationOptions, DrawerNavigationEventMap
  >(DrawerRouter, { defaultStatus: 'closed', children, screenOptions });
  const isOpen = state.history.some(({ type }) => type === 'drawer');
  const shown = state.routes[state.index]?.key ?? '';
  const [visited, setVisited] = useState([shown]);
  if (!visited.includes(shown)) setVisited([...visited, shown]);
  /** The panel slides out at once, but the old screen stays out of reach until the chosen one is there. */
  const [isLeaving, setIsLeaving] = useState(false);
  const isShown = isOpen && !isLeaving;
  const closeDrawer = () => {
    setIsLeaving(true);
    oncePainted(() => oncePainted(() => {
      navigation.closeDrawer();
      setIsLeaving(false);
    }));
  };
  const panel = useDeferredValue(drawerContent?.({ state, navigation: { ...navigation, closeDrawer }, descriptors }), null); // the member waits for the screen, not for the panel

  useEffect(() => {
    if (!isOpen) return;
    const press = ({ key }: KeyboardEvent) => key === 'Escape' && navigation.closeDrawer();
    document.body.addEventListener('keyup', press);
    return () => document.body.removeEventListener('keyup', press);
  }, [isOpen, navigation]);

  return render(
    <Status value={isOpen ? 'open' : 'closed'}>
      <View className="flex-1 overflow-hidden">
        <View className={clsx('absolute inset-y-0 left-0 z-10 w-[min(100%-56px,360px)] overflow-hidden rounded-r-card transition-transform duration-300 motion-reduce:transition-none', !isShown && '-translate-x-full')}>
          {panel}
        </View>
        <View className="flex-1" aria-hidden={isOpen}>
          {state.routes.map(({ key }) => {
            const screen = descriptors[key];
            if (!screen || (screen.options.lazy && !visited.includes(key))) return null;
            return (
              <ScreenLayer key={key} isShown={key === shown}>
                {screen.render()}
              </ScreenLayer>
            );
          })}
        </View>
        <View aria-hidden={!isOpen} className={clsx('absolute inset-0 bg-black/50 transition-opacity duration-300 motion-reduce:transition-none', !isShown && 'pointer-events-none opacity-0')}>
          <button type="button" disabled={!isOpen} aria-label={descriptors[shown]?.options.overlayAccessibilityLabel} onClick={navigation.closeDrawer} className="flex-1 cursor-pointer" />
        </View>
      </View>
    </Status>,
  );
}

export const DrawerEl = createNavigatorFactory(DrawerView)();

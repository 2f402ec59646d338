import { lazy, Suspense, type ReactNode } from 'react';
import { Dimensions } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { AppFrame } from '@/platform/frame/AppFrame';
import { TapFrame } from '@/platform/press/TapFrame';
import { selectCommonState } from '@/state/common';
import { store, useAppSelector } from '@/state/store';
import { LanguageContextProvider } from '@/texts/LanguageContext';
import { ToastHost } from '@/ui/dialogs/ToastHost';
import { AppInitializer } from './AppInitializer';
import './requestAnswers';
import { ResponseHandler } from './ResponseHandler';
import { StartScreen } from './StartScreen';
import { SwitchNavigator } from './SwitchNavigator';

/** Browsers know their insets only after a first drawing, which would be empty without these. */
const withoutInsets = { frame: { x: 0, y: 0, ...Dimensions.get('window') }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };

/** In development, the address /kit shows every control. */
const KitApp =
  __DEV__ && globalThis.location?.pathname === '/kit'
    ? lazy(async () => ({ default: (await import('./development/KitApp')).KitApp }))
    : undefined;

function Language({ children }: { children: ReactNode }) {
  const settings = useAppSelector(selectCommonState);
  const ownLanguage = useAppSelector((state) => state.users.user?.language);
  return (
    <LanguageContextProvider settings={settings} ownLanguage={ownLanguage} waiting={<StartScreen />}>
      {children}
    </LanguageContextProvider>
  );
}

export function AppProviders() {
  return (
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics ?? withoutInsets}>
        <AppFrame>
          <Language>
            <TapFrame>
              <ResponseHandler>
                {KitApp ? (
                  <Suspense>
                    <KitApp />
                  </Suspense>
                ) : (
                  <AppInitializer>
                    <SwitchNavigator />
                  </AppInitializer>
                )}
                <ToastHost />
              </ResponseHandler>
            </TapFrame>
          </Language>
        </AppFrame>
      </SafeAreaProvider>
    </Provider>
  );
}

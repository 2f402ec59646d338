import { lazy, Suspense, type ReactNode } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { KeyboardFrame } from '@/platform/KeyboardFrame';
import { TapFrame } from '@/platform/TapFrame';
import { selectCommonState } from '@/state/common';
import { store, useAppSelector } from '@/state/store';
import { LanguageContextProvider } from '@/texts/LanguageContext';
import { ToastHost } from '@/ui/ToastHost';
import { AppInitializer } from './AppInitializer';
import './requestAnswers';
import { ResponseHandler } from './ResponseHandler';
import { SwitchNavigator } from './SwitchNavigator';

/** In development, the address /kit shows every control. */
const KitPage =
  __DEV__ && globalThis.location?.pathname === '/kit'
    ? lazy(async () => ({ default: (await import('./development/KitPage')).KitPage }))
    : undefined;

function Language({ children }: { children: ReactNode }) {
  const settings = useAppSelector(selectCommonState);
  const ownLanguage = useAppSelector((state) => state.users.user?.language);
  return <LanguageContextProvider settings={settings} ownLanguage={ownLanguage}>{children}</LanguageContextProvider>;
}

export function AppProviders() {
  return (
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <KeyboardFrame>
          <Language>
            <TapFrame>
              <ResponseHandler>
                {KitPage ? (
                  <Suspense>
                    <KitPage />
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
        </KeyboardFrame>
      </SafeAreaProvider>
    </Provider>
  );
}

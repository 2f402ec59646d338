import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { Suspense, useEffect, useSyncExternalStore } from 'react';
import { storage } from '@/api/storage';
import { followBackButton } from '@/platform/backButton';
import { forgetLaunchLink } from '@/platform/links';
import { store, useAppSelector } from '@/state/store';
import { lazyScreen } from '@/ui/lazyScreen';
import { getConfig } from './config';
import { Initialization } from './Initialization';
import { navigationRef } from './navigationService';

const { theme, config } = getConfig();
const navigationTheme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: theme.BACKGROUND_SECONDARY ?? '' } };

const history = {
  canGoBack: () => navigationRef.canGoBack(),
  goBack: () => navigationRef.goBack(),
  onChange: (listener: () => void) => void navigationRef.addListener('state', listener),
};

const readToken = () => storage.getString('token') ?? '';
const loadDrawer = async () => (await import('./DrawerNavigator')).DrawerNavigator;
const loadSignIn = async () => (await import('@/screens/account/SignInNavigator')).SignInNavigator;
const DrawerNavigator = lazyScreen(loadDrawer);
const SignInNavigator = lazyScreen(loadSignIn);

/** Fetched before it's needed; whoever draws it asks again if that went wrong. */
const prepare = (isSigningIn: boolean) => (isSigningIn ? loadDrawer() : loadSignIn()).catch(() => {});
void prepare(Boolean(readToken()));

/** The signed-out stack or the drawer: a stored session token decides, read again after whatever happens in the app. */
export function SwitchNavigator() {
  const token = useSyncExternalStore(store.subscribe, readToken);
  const isSigningIn = useAppSelector((state) => state.auth.authIsLoading || state.authSlice.authIsLoading);
  useEffect(() => {
    if (isSigningIn) void prepare(!token);
  }, [isSigningIn, token]);
  useEffect(() => {
    if (token) forgetLaunchLink();
  }, [token]);

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={navigationTheme}
      documentTitle={{ formatter: () => config.APP_FULL_NAME ?? '' }}
      onReady={() => followBackButton(history)}
      // What leads to a screen that isn't there does nothing.
      onUnhandledAction={() => {}}
    >
      <Suspense fallback={<Initialization />}>
        {/* Another member's session starts with screens of its own. */}
        {token ? <DrawerNavigator key={token} /> : <SignInNavigator />}
      </Suspense>
    </NavigationContainer>
  );
}

import { Suspense, useEffect, useSyncExternalStore } from 'react';
import { forgetLaunchLink } from '@/platform/device/links';
import { storage } from '@/platform/storage/storage';
import { store, useAppSelector } from '@/state/store';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import { Initialization } from './Initialization';
import { Navigation } from './Navigation';

const readToken = () => storage.getString('token') ?? '';
const DrawerNavigator = lazyScreen(async () => (await import('./DrawerNavigator')).DrawerNavigator);
const SignInNavigator = lazyScreen(async () => (await import('@/screens/account/SignInNavigator')).SignInNavigator);

/** Fetches what will be shown first. */
export const prepareScreens = (forMember = Boolean(readToken())) => (forMember ? DrawerNavigator : SignInNavigator).prepare();

/** The signed-out stack or the drawer: a stored session token decides, read again after whatever happens in the app. */
export function SwitchNavigator() {
  const token = useSyncExternalStore(store.subscribe, readToken);
  const isSigningIn = useAppSelector((state) => state.auth.authIsLoading || state.authSlice.authIsLoading);
  useEffect(() => {
    if (isSigningIn) void prepareScreens(!token);
  }, [isSigningIn, token]);
  useEffect(() => {
    if (token) forgetLaunchLink();
  }, [token]);

  return (
    <Navigation key={token /* else the screens of one session would pass to the next */}>
      <Suspense fallback={<Initialization />}>
        {token ? <DrawerNavigator /> : <SignInNavigator />}
      </Suspense>
    </Navigation>
  );
}

/*
 * Chooses between the member's and the guest's navigator by the stored token. Both are loaded
 * lazily, with the start screen shown meanwhile.
 */
import { Suspense, useEffect, useSyncExternalStore } from 'react';
import { forgetLaunchLink } from '@/platform/device/links';
import { storage } from '@/platform/storage/storage';
import { store, useAppSelector } from '@/state/store';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import { Initialization } from './Initialization';
import { Navigation } from './Navigation';

const readToken = () => storage.getString('token');
const DrawerNavigator = lazyScreen(async () => (await import('./DrawerNavigator')).DrawerNavigator);
const SignInNavigator = lazyScreen(async () => (await import('@/screens/account/SignInNavigator')).SignInNavigator);

export const prepareScreens = (forMember = Boolean(readToken())) => (forMember ? DrawerNavigator : SignInNavigator).prepare();

/** Shows the sign-in or the drawer, depending on the stored token. */
export function SwitchNavigator() {
  // The token lies in storage, outside the store's state. It is read again after each dispatch, so
  // a token written without one goes unnoticed until the next action or render.
  const token = useSyncExternalStore(store.subscribe, readToken);
  const isSigningIn = useAppSelector((state) => state.auth.authIsLoading || state.authSlice.authIsLoading);
  useEffect(() => {
    // Loads the other side ahead of time: without a token somebody is signing in and needs the
    // drawer, with one somebody is leaving and needs the sign-in.
    if (isSigningIn) void prepareScreens(!token);
  }, [isSigningIn, token]);
  useEffect(() => {
    if (token) forgetLaunchLink();
  }, [token]);

  return (
    <Navigation key={token /* a new session begins with new screens */}>
      <Suspense fallback={<Initialization />}>
        {token ? <DrawerNavigator /> : <SignInNavigator />}
      </Suspense>
    </Navigation>
  );
}

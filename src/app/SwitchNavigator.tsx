import { Suspense, useEffect, useSyncExternalStore } from 'react';
import { forgetLaunchLink } from '@/platform/links';
import { storage } from '@/platform/storage';
import { store, useAppSelector } from '@/state/store';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import { Initialization } from './Initialization';
import { Navigation } from './Navigation';

const readToken = () => storage.getString('token') ?? '';
const loadDrawer = async () => (await import('./DrawerNavigator')).DrawerNavigator;
const loadSignIn = async () => (await import('@/screens/account/SignInNavigator')).SignInNavigator;
const DrawerNavigator = lazyScreen(loadDrawer);
const SignInNavigator = lazyScreen(loadSignIn);

/** Fetched before it's needed; whoever draws it asks again if that went wrong. */
const prepare = (forMember: boolean) => (forMember ? loadDrawer() : loadSignIn()).catch(() => {});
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
    <Navigation key={token /* else the screens of one session would pass to the next */}>
      <Suspense fallback={<Initialization />}>
        {token ? <DrawerNavigator /> : <SignInNavigator />}
      </Suspense>
    </Navigation>
  );
}

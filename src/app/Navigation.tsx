/*
 * Wraps the navigators in the one container that navigationRef points to, so that code outside of
 * React can navigate too. Loading the module also ties the back button to that ref.
 */
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { navigationRef } from '@/navigation/navigationService';
import { theme } from '@/platform/config';
import { followBackButton } from '@/platform/frame/backButton';

const navigationTheme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: theme.BACKGROUND_SECONDARY ?? '' } };

followBackButton({
  // isReady is asked first: until the container is mounted the answer is no, and canGoBack is not
  // called.
  canGoBack: () => navigationRef.isReady() && navigationRef.canGoBack(),
  goBack: () => navigationRef.goBack(),
});

/** Surrounds all navigators. Leading to a missing screen does nothing. Each screen names the page itself. */
export const Navigation = ({ children }: { children: ReactNode }) => (
  <NavigationContainer ref={navigationRef} theme={navigationTheme} documentTitle={{ enabled: false }} onUnhandledAction={() => {}}>
    {children}
  </NavigationContainer>
);
